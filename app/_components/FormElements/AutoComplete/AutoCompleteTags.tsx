import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { type ComponentProps, type MouseEvent, useRef } from 'react';
import { TagItem } from './TagItem';
import { useChipSorting } from './useChipSorting';

interface AutoCompleteTagsProps {
  value: SearchEntity[];
  onStateChange: (entries: SearchEntity[]) => void;
  /** MUI's props for the chip at an index. */
  getItemProps: (position: { index: number }) => ComponentProps<'div'> & {
    key: number;
    onDelete?: (event: MouseEvent) => void;
  };
  /** False for single-select and disabled pickers. */
  canDelete: boolean;
  sortable: boolean;
  limitTags: number;
}

/** The chosen entries, in front of the typed text. */
export function AutoCompleteTags({
  value,
  onStateChange,
  getItemProps,
  canDelete,
  sortable,
  limitTags,
}: AutoCompleteTagsProps) {
  const ref = useRef<HTMLDivElement>(null);
  const { order, draggedId, startDrag } = useChipSorting({ value, onStateChange, ref });
  const shown = limitTags < 0 ? order : order.slice(0, limitTags);
  const hiddenCount = order.length - shown.length;
  return (
    <div ref={ref} style={{ display: 'contents' }}>
      {shown.map((entry, index) => {
        const { key: _, onDelete, ...chip } = getItemProps({ index });
        const dragging = sortable && {
          className: entry.id === draggedId ? 'sortable ghost' : 'sortable',
          onPointerDown: startDrag(entry.id),
          // Otherwise MUI would open the list.
          onMouseDown: (event: MouseEvent) => event.stopPropagation(),
        };
        return (
          <TagItem
            key={entry.id}
            entry={entry}
            onDelete={canDelete ? onDelete : undefined}
            {...chip}
            {...dragging}
          />
        );
      })}
      {hiddenCount > 0 && <span>+ {hiddenCount} more</span>}
    </div>
  );
}
