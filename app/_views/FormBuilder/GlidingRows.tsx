import { animateRows } from 'app/_components/LongList/animateRows';
import { Component, createRef, type ReactNode } from 'react';

interface GlidingRowsProps {
  /** The children's ids. A change of their order moves the rows. */
  ids: readonly (number | string)[];
  /** Rows jump to their places while this is set. */
  disabled?: boolean;
  className?: string;
  children: ReactNode;
}

type Tops = Map<Element, number>;

/** A column whose rows slide to their new places. A class, to measure before React moves them. */
export class GlidingRows extends Component<GlidingRowsProps> {
  private readonly column = createRef<HTMLDivElement>();

  private readonly measure = (): Tops =>
    new Map(
      [...(this.column.current?.children ?? [])].map((row) => [
        row,
        row instanceof HTMLElement ? row.offsetTop : 0,
      ]),
    );

  override getSnapshotBeforeUpdate({ ids }: GlidingRowsProps): Tops | null {
    const isMoved = ids.join(':') !== this.props.ids.join(':');
    return isMoved && !this.props.disabled ? this.measure() : null;
  }

  override componentDidUpdate(_props: GlidingRowsProps, _state: unknown, before: Tops | null) {
    if (!before) return;
    const moves = [...this.measure()].map(([element, top]) => {
      const from = before.get(element);
      return { element, offset: from === undefined ? undefined : top - from };
    });
    animateRows(moves);
  }

  override render() {
    return (
      <div ref={this.column} className={this.props.className}>
        {this.props.children}
      </div>
    );
  }
}
