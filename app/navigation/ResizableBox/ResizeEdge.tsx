import { styled } from 'lib/styling';
import {
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  type ReactNode,
  useRef,
} from 'react';

const KEYBOARD_STEP = 20;

export interface ResizeEdgeProps {
  /** In pixels; controlled by the parent. */
  width: number;
  minWidth: number;
  maxWidth: number;
  /** The side that moves. */
  edge: 'east' | 'west';
  /** The drag handle. */
  handle: ReactNode;
  /** Accessible name of the separator. */
  label: string;
  /** Called continuously during a drag. */
  onResize: (width: number) => void;
  /** Called with the final width. */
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
  const clamp = (wanted: number) => Math.round(Math.min(Math.max(wanted, minWidth), maxWidth));

  const startDrag = (event: PointerEvent<HTMLElement>) => {
    if (event.button !== 0) return;
    // Prevents selecting text and images during the drag.
    event.preventDefault();
    event.currentTarget.setPointerCapture(event.pointerId);
    // In a narrow window the rendered width can be less than `width`.
    const startWidth = event.currentTarget.offsetWidth;
    drag.current = { from: event.clientX, startWidth, width };
  };
  const move = ({ clientX }: PointerEvent) => {
    if (!drag.current) return;
    const { from, startWidth } = drag.current;
    drag.current.width = clamp(startWidth + (clientX - from) * outwards);
    onResize(drag.current.width);
  };
  const release = () => {
    if (!drag.current) return;
    onResizeEnd(drag.current.width);
    drag.current = null;
  };
  /** For those who can't drag. In a narrow window the box may be at its widest below `maxWidth`. */
  const switchWidth = ({ currentTarget }: MouseEvent<HTMLElement>) => {
    const isWidest = width >= maxWidth || currentTarget.offsetWidth < width;
    onResizeEnd(isWidest ? minWidth : maxWidth);
  };
  const handleKeyDown = (event: KeyboardEvent) => {
    const widths: Record<string, number> = {
      ArrowRight: width + KEYBOARD_STEP * outwards,
      ArrowLeft: width - KEYBOARD_STEP * outwards,
      Home: minWidth,
      End: maxWidth,
    };
    const wanted = widths[event.key];
    if (wanted === undefined) return;
    event.preventDefault();
    onResizeEnd(clamp(wanted));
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
      onPointerDown={startDrag}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={release}
      onDoubleClick={switchWidth}
      onKeyDown={handleKeyDown}
    >
      {handle}
    </Edge>
  );
}

/** Covers the box so that handles can position themselves. Only they receive pointer events. */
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
    outline: 2px solid var(--accent);
    outline-offset: 1px;
  }
`;
