import { scrollParentOf } from 'app/_helpers/scrollIntoView';
import { Component, type ReactNode, type RefObject } from 'react';

interface AnchoredRowsProps {
  list: RefObject<HTMLDivElement | null>;
  children: readonly ReactNode[];
}

interface Place {
  row: Element;
  top: number;
}

const topOf = (element: Element) => element.getBoundingClientRect().top;

/**
 * Keeps the rows on screen in place when others come or go above them. Most browsers do so by
 * themselves, but not Safari. A class, since hooks can't measure before an update.
 */
export class AnchoredRows extends Component<AnchoredRowsProps> {
  override getSnapshotBeforeUpdate(): Place[] {
    const list = this.props.list.current;
    if (!list) return [];
    const pane = scrollParentOf(list);
    if (!pane.scrollTop || CSS.supports('overflow-anchor', 'auto')) return [];
    const edge = Math.max(0, topOf(pane));
    return [...list.children]
      .map((row) => ({ row, top: topOf(row) }))
      .filter(({ top }) => top >= edge && top < window.innerHeight);
  }

  override componentDidUpdate(_: AnchoredRowsProps, __: unknown, places: Place[]) {
    const place = places.find(({ row }) => row.isConnected);
    if (place) scrollParentOf(place.row).scrollTop += topOf(place.row) - place.top;
  }

  override render() {
    return <div ref={this.props.list}>{this.props.children}</div>;
  }
}
