import { Accessibility, Feedback } from '@dnd-kit/dom';
import { move } from '@dnd-kit/helpers';
import { DragDropProvider } from '@dnd-kit/react';
import { useSortable } from '@dnd-kit/react/sortable';
import { Global } from '@emotion/react';
import { announce } from 'app/_helpers/announce';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { useTranslate } from 'app/_translate';
import {
  type ReactNode,
  type RefCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { MountWhenSeen } from '../MountWhenSeen';
import { MoveButtons, type Place, placeOf } from './MoveButtons';
import { isForControl, isTap, sensors } from './sensors';
import { useAnnouncements } from './useAnnouncements';

type Id = number | string;

/** Both are undefined while sorting is disabled. */
export interface SortableRefs {
  /** For the element that moves. */
  ref?: RefCallback<Element>;
  /**
   * For the element to drag by; defaults to the one that moves. It becomes a tab stop with the
   * role "button". If it contains controls, give it `role="group"` and a name.
   */
  handleRef?: RefCallback<Element>;
}

export interface SortableProps<Item> {
  items: readonly Item[];
  /** Names an item for screen readers. */
  getLabel: (item: Item) => string;
  /** Called on drop, if the order has changed, and after each step of the buttons. */
  onSort: (items: Item[]) => void;
  onDragStart?: () => void;
  /** For a list that may be long: what an item shows until it is seen. */
  standIn?: (item: Item) => ReactNode;
  /** Toggling this doesn't remount the items. */
  disabled?: boolean;
  children: (item: Item, refs: SortableRefs, index: number) => ReactNode;
}

/** Of a list with stand-ins, so many items are mounted at once. */
const FIRST_ITEMS = 20;

const transition = { duration: 200 };
const feedback = Feedback.configure({ feedback: 'clone', dropAnimation: transition });
const marks = {
  '[data-dnd-placeholder]': { opacity: 0.3 },
  '[data-moved-by-buttons]': { outline: '2px solid var(--accent)' },
};

/** Items that are not in `ids` go last. */
function inOrder<Item extends { id: Id }>(items: readonly Item[], ids: Id[]) {
  const rank = ({ id }: Item) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
  return items.toSorted((one, other) => rank(one) - rank(other));
}

/**
 * Drag-to-sort by mouse, touch and keyboard. Pressing an item without dragging it shows two buttons
 * that move it step by step. Renders no element of its own, so the parent lays the
 * items out. The library is large: import this only from lazy-loaded modules.
 */
export function Sortable<Item extends { id: Id }>({
  items,
  getLabel,
  onSort,
  onDragStart,
  standIn,
  disabled = false,
  children,
}: SortableProps<Item>) {
  // Only ids are kept during a drag, so that items may change meanwhile.
  const [draggedOrder, setDraggedOrder] = useState<Id[]>();
  const shown = draggedOrder ? inOrder(items, draggedOrder) : items;
  // A quick drop comes before React has rendered the last move.
  const latestOrder = useRef<Id[]>([]);

  const { say, duringDrag } = useAnnouncements(shown.map((item) => [item.id, getLabel(item)]));
  const [plugins] = useState(() => [feedback, Accessibility.configure(duringDrag)]);

  const [pressed, setPressed] = useState<{ id: Id; place: Place }>();
  const position = items.findIndex(({ id }) => id === pressed?.id);
  const item = disabled ? undefined : items[position];
  const moveBy = (step: -1 | 1) => {
    const neighbour = items[position + step];
    if (!item || !neighbour) return;
    announce(say('sort_moved', item, neighbour));
    onSort(items.with(position, neighbour).with(position + step, item));
  };

  return (
    <DragDropProvider
      sensors={sensors}
      plugins={(defaults) => [...defaults, ...plugins]}
      onDragStart={onDragStart}
      onDragOver={(event) => {
        const ids = inOrder(items, latestOrder.current).map(({ id }) => id);
        latestOrder.current = move(ids, event);
        setDraggedOrder(latestOrder.current);
      }}
      onDragEnd={({ canceled, operation }) => {
        const sorted = inOrder(items, latestOrder.current);
        latestOrder.current = [];
        setDraggedOrder(undefined);
        if (!canceled && sorted.some((item, index) => item !== items[index])) onSort(sorted);
        const { source } = operation;
        if (!canceled && isTap(operation) && source?.element)
          setPressed({ id: source.id, place: placeOf(source.element, source.handle) });
      }}
    >
      <Global styles={marks} />
      {shown.map((item, index) => (
        <MountWhenSeen
          key={item.id}
          atOnce={!standIn || index < FIRST_ITEMS}
          standIn={standIn?.(item)}
        >
          <SortableItem
            id={item.id}
            index={index}
            disabled={disabled}
            isPressed={item.id === pressed?.id}
            onPress={(place) => setPressed({ id: item.id, place })}
          >
            {(refs) => children(item, refs, index)}
          </SortableItem>
        </MountWhenSeen>
      ))}
      {pressed && item && (
        <MoveButtons
          place={pressed.place}
          name={getLabel(item)}
          isFirst={position === 0}
          isLast={position === items.length - 1}
          onMove={moveBy}
          onClose={() => setPressed(undefined)}
        />
      )}
    </DragDropProvider>
  );
}

interface SortableItemProps {
  id: Id;
  index: number;
  disabled: boolean;
  isPressed: boolean;
  onPress: (place: Place) => void;
  children: (refs: SortableRefs) => ReactNode;
}

function SortableItem(props: SortableItemProps) {
  const { id, index, disabled, isPressed, onPress, children } = props;
  const { sortable, ref, handleRef, isDragSource } = useSortable({
    id,
    index,
    disabled,
    transition,
  });
  const description = useTranslate({ id: 'sort_item' });
  // Each move in the page takes the focus, and the next key would go to whatever is behind the list.
  useEffect(() => {
    if (!isDragSource) return;
    const returnFocus = () => {
      const { element, handle = element } = sortable.draggable;
      if (!isFocusLost() || !(handle instanceof HTMLElement)) return;
      handle.focus({ preventScroll: true });
    };
    // By then, the library has shown the moved element again.
    queueMicrotask(returnFocus);
    return returnFocus;
  });
  useLayoutEffect(() => {
    // Its `element` is the placeholder until a drag has ended.
    const { source: element, draggable } = sortable;
    const { handle = element } = draggable;
    element?.toggleAttribute('data-moved-by-buttons', isPressed);
    if (isPressed) element?.scrollIntoView({ block: 'nearest' });
    if (disabled || !handle) return;
    // The library describes the element to drag by in English, unless it has a description.
    handle.setAttribute('aria-roledescription', description);
    const press = (event: Event) => {
      if (isForControl(event.target, handle)) return;
      event.stopPropagation();
      onPress(placeOf(element ?? handle, handle));
    };
    handle.addEventListener('click', press);
    return () => handle.removeEventListener('click', press);
  });
  // The library would mark the element `aria-disabled`, and with it every control inside.
  return children(disabled ? {} : { ref, handleRef });
}
