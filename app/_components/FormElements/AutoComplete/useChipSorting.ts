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
/** On a phone a short touch is more likely the beginning of a scroll. */
const pressTime = () => (isNative() ? 200 : 5);

const chipAt = ({ clientX, clientY }: PointerEvent) =>
  document.elementFromPoint(clientX, clientY)?.closest(CHIP);

function moved<Entry>(entries: Entry[], from: number, to: number) {
  const others = entries.toSpliced(from, 1);
  return others.toSpliced(to, 0, ...entries.slice(from, from + 1));
}

/** While one chip is dragged, the others slide to their new places. */
function useSliding(ref: RefObject<HTMLElement | null>, order: unknown, isDragging: boolean) {
  const places = useRef(new Map<HTMLElement, { x: number; y: number }>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the chips are where the order puts them
  useLayoutEffect(() => {
    const known = places.current;
    places.current = new Map();
    const chips = isDragging ? ref.current?.querySelectorAll<HTMLElement>(CHIP) : undefined;
    for (const chip of chips ?? []) {
      const place = { x: chip.offsetLeft, y: chip.offsetTop };
      const last = known.get(chip);
      places.current.set(chip, place);
      if (!last || (last.x === place.x && last.y === place.y)) continue;
      const from = `translate(${last.x - place.x}px, ${last.y - place.y}px)`;
      chip.animate([{ transform: from }, { transform: 'none' }], SLIDE);
    }
  }, [ref, order, isDragging]);
}

/** Lets chips be dragged into another order, which is told once the chip is dropped. */
export function useChipSorting<Entry extends { id: string }>({
  value,
  onStateChange,
  ref,
}: Sorting<Entry>) {
  const [draggedId, setDraggedId] = useState<string>();
  const [order, setOrder] = useState(value);
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    setOrder(value);
  }
  useSliding(ref, order, draggedId !== undefined);

  const drag = useEffectEvent((event: PointerEvent) => {
    const chip = chipAt(event);
    // A chip that slides away under the pointer is not a new place to go to.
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
    const listening = new AbortController();
    const { signal } = listening;
    window.addEventListener('pointermove', (event) => drag(event), { signal });
    window.addEventListener('pointerup', (event) => drop(event), { signal });
    window.addEventListener('pointercancel', (event) => drop(event), { signal });
    return () => listening.abort();
  }, [draggedId]);

  const press = (id: string) => (event: ReactPointerEvent) => {
    if (event.button !== 0) return;
    const timer = setTimeout(() => setDraggedId(id), pressTime());
    window.addEventListener('pointerup', () => clearTimeout(timer), { once: true });
  };
  return { order, draggedId, press };
}
