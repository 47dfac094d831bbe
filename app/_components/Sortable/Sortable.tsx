import { Accessibility, Feedback } from '@dnd-kit/dom';
import { move } from '@dnd-kit/helpers';
import { DragDropProvider } from '@dnd-kit/react';
import { useSortable } from '@dnd-kit/react/sortable';
import { Global } from '@emotion/react';
import { useTranslate } from 'app/_translate';
import { type ReactNode, type RefCallback, useLayoutEffect, useRef, useState } from 'react';
import { MountWhenSeen } from '../MountWhenSeen';
import { sensors } from './sensors';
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
  /** Called on drop, if the order has changed. */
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
const ghost = { '[data-dnd-placeholder]': { opacity: 0.3 } };

/** Items that are not in `ids` go last. */
function inOrder<Item extends { id: Id }>(items: readonly Item[], ids: Id[]) {
  const rank = ({ id }: Item) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
  return items.toSorted((one, other) => rank(one) - rank(other));
}

/**
 * Drag-to-sort by mouse, touch and keyboard. Renders no element of its own, so the parent lays the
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

  const announcements = useAnnouncements(shown.map((item) => [item.id, getLabel(item)]));
  const [plugins] = useState(() => [feedback, Accessibility.configure(announcements)]);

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
      onDragEnd={({ canceled }) => {
        const sorted = inOrder(items, latestOrder.current);
        latestOrder.current = [];
        setDraggedOrder(undefined);
        if (!canceled && sorted.some((item, index) => item !== items[index])) onSort(sorted);
      }}
    >
      <Global styles={ghost} />
      {shown.map((item, index) => (
        <MountWhenSeen
          key={item.id}
          atOnce={!standIn || index < FIRST_ITEMS}
          standIn={standIn?.(item)}
        >
          <SortableItem id={item.id} index={index} disabled={disabled}>
            {(refs) => children(item, refs, index)}
          </SortableItem>
        </MountWhenSeen>
      ))}
    </DragDropProvider>
  );
}

interface SortableItemProps {
  id: Id;
  index: number;
  disabled: boolean;
  children: (refs: SortableRefs) => ReactNode;
}

function SortableItem({ id, index, disabled, children }: SortableItemProps) {
  const { sortable, ref, handleRef } = useSortable({ id, index, disabled, transition });
  const description = useTranslate({ id: 'sort_item' });
  // The library describes the element to drag by in English, unless it has a description.
  useLayoutEffect(() => {
    const handle = sortable.handle ?? sortable.element;
    if (!disabled) handle?.setAttribute('aria-roledescription', description);
  });
  // The library would mark the element `aria-disabled`, and with it every control inside.
  return children(disabled ? {} : { ref, handleRef });
}
