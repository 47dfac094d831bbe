import { styled } from 'lib/styling';
import { type KeyboardEvent, type PointerEvent, type ReactNode, useRef } from 'react';

const KEYBOARD_STEP = 20;

export interface ResizeEdgeProps {
  /** In pixels; the owner keeps it. */
  width: number;
  minWidth: number;
  maxWidth: number;
  /** The side that moves. */
  edge: 'east' | 'west';
  /** One of the grips; whoever takes hold of it drags the edge. */
  handle: ReactNode;
  /** Names the edge for those who move it by keyboard. */
  label: string;
  /** Follows the edge while it is dragged. */
  onResize: (width: number) => void;
  /** Gets the width that the member settled on. */
  onResizeEnd: (width: number) => void;
}

/** One side of a positioned box, to be moved by pointer or keyboard. */
export function ResizeEdge({
  width,
  minWidth,
  maxWidth,
  edge,
  handle,
  label,
  onResize,
  onResizeEnd,
}: ResizeEdgeProps) {
  const drag = useRef<{ from: number; startWidth: number; width: number } | null>(null);
  const outwards = edge === 'east' ? 1 : -1;
  const within = (wanted: number) => Math.round(Math.min(Math.max(wanted, minWidth), maxWidth));

  const take = (event: PointerEvent<HTMLElement>) => {
    if (event.button !== 0) return;
    // Neither text nor pictures get selected on the way.
    event.preventDefault();
    event.currentTarget.setPointerCapture(event.pointerId);
    // A narrow window may not let the box have its whole width.
    const startWidth = event.currentTarget.offsetWidth;
    drag.current = { from: event.clientX, startWidth, width };
  };
  const move = ({ clientX }: PointerEvent) => {
    if (!drag.current) return;
    const { from, startWidth } = drag.current;
    drag.current.width = within(startWidth + (clientX - from) * outwards);
    onResize(drag.current.width);
  };
  const release = () => {
    if (!drag.current) return;
    onResizeEnd(drag.current.width);
    drag.current = null;
  };
  const press = (event: KeyboardEvent) => {
    const widths: Record<string, number> = {
      ArrowRight: width + KEYBOARD_STEP * outwards,
      ArrowLeft: width - KEYBOARD_STEP * outwards,
      Home: minWidth,
      End: maxWidth,
    };
    const wanted = widths[event.key];
    if (wanted === undefined) return;
    event.preventDefault();
    onResizeEnd(within(wanted));
  };

  return (
    <Edge
      role="separator"
      aria-orientation="vertical"
      aria-label={label}
      aria-valuenow={width}
      aria-valuemin={minWidth}
      aria-valuemax={maxWidth}
      tabIndex={0}
      onPointerDown={take}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={release}
      onKeyDown={press}
    >
      {handle}
    </Edge>
  );
}

/** Lies over the whole box, so that each grip finds its own place, but only the grip takes the pointer. */
const Edge = styled.div`
  position: absolute;
  inset: 0;
  outline: none;
  pointer-events: none;
  > * {
    pointer-events: auto;
    touch-action: none;
  }
  &:focus-visible > * {
    opacity: 1;
    outline: 2px solid ${({ theme }) => theme.color.derivedSecondary};
    outline-offset: 1px;
  }
`;
