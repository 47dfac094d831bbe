/*
 * Connects the filter state and handlers of the menu context to a filter field, so the field and
 * the menu work on the same filter.
 */
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { FilterField } from 'app/_components/MenuRedesign/Shared/FilterField';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from '../DrawerContext/DrawerContext';

/** Filters the sidebar's menu. */
export function SearchInput() {
  const { onFilterChange, onFocus, inputRef, onClear, filterActive } = useMenuContext();
  const placeholder = useTranslate({ id: 'find_rooms' });
  // Without a drawer context, the field counts as not expanded.
  const isExpanded = useDrawerContext()?.isExpanded ?? false;
  return (
    <FilterField
      {...{ placeholder, inputRef, filterActive, onFilterChange, onFocus, onClear, isExpanded }}
    />
  );
}
