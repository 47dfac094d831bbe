/*
 * Draws the selection as chips inside the field and reports a new order after a drag. One chip
 * renderer serves the plain list, the fallback while the sorting code loads, and the sortable
 * list, where it also gets a ref. Entries beyond the limit appear only as a number, but are put
 * back behind the sorted ones, so that sorting can't drop them from the selection.
 */
import type { SortableProps, SortableRefs } from 'app/_components/Sortable/Sortable';
import { lazyOptional } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import {
  type ComponentProps,
  type KeyboardEvent,
  type MouseEvent,
  Suspense,
  type SyntheticEvent,
} from 'react';
import { TagItem } from './TagItem';

/** Lazy, because few pickers are sortable. */
const Sortable = lazyOptional<SortableProps<SearchEntity>>(
  async () => ({ default: (await import('app/_components/Sortable/Sortable')).Sortable }),
  ({ items, children }) => items.map((entry, index) => children(entry, {}, index)),
);

interface AutoCompleteTagsProps {
  value: SearchEntity[];
  onStateChange: (entries: SearchEntity[]) => void;
  /** MUI's props for the chip at an index. */
  getItemProps: (position: { index: number }) => ComponentProps<'div'> & {
    key: number;
    onDelete?: (event: SyntheticEvent) => void;
  };
  /** False for single-select and disabled pickers. */
  canDelete: boolean;
  sortable: boolean;
  limitTags: number;
  /** Whether an entry is text that stands for nobody. */
  isUnmatched: (entry: SearchEntity) => boolean;
}

/** The chosen entries, in front of the typed text. */
export function AutoCompleteTags({
  value,
  onStateChange,
  getItemProps,
  canDelete,
  sortable,
  limitTags,
  isUnmatched,
}: AutoCompleteTagsProps) {
  // A negative limit shows everything. With five entries and a limit of 3, three chips are drawn
  // and the last two are only counted.
  const shown = limitTags < 0 ? value : value.slice(0, limitTags);
  const hidden = value.slice(shown.length);

  const renderChip = (entry: SearchEntity, { ref }: SortableRefs, index: number) => {
    // MUI's key is a position. It is taken out in favour of the entry's id, so that a chip keeps
    // its element when the order changes.
    const { key: _, onDelete, ...chip } = getItemProps({ index });
    // Stays undefined without a ref, and spreading that adds nothing. Otherwise it is spread last
    // and wins over MUI's props of the same name.
    const dragging = ref && {
      ref,
      className: 'sortable',
      role: 'group',
      'aria-label': entry.label,
      // Otherwise MUI would open the list.
      onMouseDown: (event: MouseEvent) => event.stopPropagation(),
      // MUI tracks the focused chip by index, which sorting makes stale.
      onKeyDown: (event: KeyboardEvent) => {
        if (event.key !== 'Backspace' && event.key !== 'Delete') return;
        event.stopPropagation();
        // The focus moves before the entry is deleted, since it would be lost together with the
        // focused chip.
        event.currentTarget.parentElement?.querySelector('input')?.focus();
        onDelete?.(event);
      },
    };
    return (
      <TagItem
        key={entry.id}
        entry={entry}
        isUnmatched={isUnmatched(entry)}
        onDelete={canDelete ? onDelete : undefined}
        {...chip}
        {...dragging}
      />
    );
  };
  const chips = shown.map((entry, index) => renderChip(entry, {}, index));

  return (
    <>
      {sortable ? (
        <Suspense fallback={chips}>
          <Sortable
            items={shown}
            getLabel={({ label }) => label}
            onSort={(sorted) => onStateChange([...sorted, ...hidden])}
          >
            {renderChip}
          </Sortable>
        </Suspense>
      ) : (
        chips
      )}
      {hidden.length > 0 && <Translate id="picker_more" extraProps={{ number: hidden.length }} />}
    </>
  );
}
