import { isNative } from 'lib/bridge';
import {
  type PointerEvent as ReactPointerEvent,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

interface Sorting<Entry> {
  value: Entry[];
  onStateChange: (entries: Entry[]) => void;
  /** The chips' parent. */
  ref: RefObject<HTMLElement | null>;
}

const SLIDE = 200;
const CHIP = '[data-item-index]';
/** Hold time before a drag starts. In the phone app, a short touch is more likely a scroll. */
const dragDelay = () => (isNative() ? 200 : 5);

const chipAt = ({ clientX, clientY }: PointerEvent) =>
  document.elementFromPoint(clientX, clientY)?.closest(CHIP);

function moved<Entry>(entries: Entry[], from: number, to: number) {
  const others = entries.toSpliced(from, 1);
  return others.toSpliced(to, 0, ...entries.slice(from, from + 1));
}

/** Animates chips to their new positions during a drag. */
function useSliding(ref: RefObject<HTMLElement | null>, order: unknown, isDragging: boolean) {
  const positions = useRef(new Map<HTMLElement, { x: number; y: number }>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: re-measure when the order changes
  useLayoutEffect(() => {
    const known = positions.current;
    positions.current = new Map();
    const chips = isDragging ? ref.current?.querySelectorAll<HTMLElement>(CHIP) : undefined;
    for (const chip of chips ?? []) {
      const position = { x: chip.offsetLeft, y: chip.offsetTop };
      const last = known.get(chip);
      positions.current.set(chip, position);
      if (!last || (last.x === position.x && last.y === position.y)) continue;
      const from = `translate(${last.x - position.x}px, ${last.y - position.y}px)`;
      chip.animate([{ transform: from }, { transform: 'none' }], SLIDE);
    }
  }, [ref, order, isDragging]);
}

/** Drag-to-reorder for chips. Reports the new order on drop. */
export function useChipSorting<Entry extends { id: string }>({
  value,
  onStateChange,
  ref,
}: Sorting<Entry>) {
  const [draggedId, setDraggedId] = useState<string>();
  const [order, setOrder] = useState(value);
  const [prevValue, setPrevValue] = useState(value);
  if (prevValue !== value) {
    setPrevValue(value);
    setOrder(value);
  }
  useSliding(ref, order, draggedId !== undefined);

  const drag = useEffectEvent((event: PointerEvent) => {
    const chip = chipAt(event);
    // A chip that is still animating under the pointer is not a drop target.
    if (!chip || !ref.current?.contains(chip) || chip.getAnimations().length) return;
    const from = order.findIndex(({ id }) => id === draggedId);
    const to = Number(chip.getAttribute('data-item-index'));
    if (from !== to) setOrder(moved(order, from, to));
  });
  const drop = useEffectEvent((event: PointerEvent) => {
    setDraggedId(undefined);
    if (event.type === 'pointercancel') setOrder(value);
    else if (order !== value) onStateChange(order);
  });
  useEffect(() => {
    if (draggedId === undefined) return;
    const controller = new AbortController();
    const { signal } = controller;
    window.addEventListener('pointermove', (event) => drag(event), { signal });
    window.addEventListener('pointerup', (event) => drop(event), { signal });
    window.addEventListener('pointercancel', (event) => drop(event), { signal });
    return () => controller.abort();
  }, [draggedId]);

  const startDrag = (id: string) => (event: ReactPointerEvent) => {
    if (event.button !== 0) return;
    const timer = setTimeout(() => setDraggedId(id), dragDelay());
    window.addEventListener('pointerup', () => clearTimeout(timer), { once: true });
  };
  return { order, draggedId, startDrag };
}
