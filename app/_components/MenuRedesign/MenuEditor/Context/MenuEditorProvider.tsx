import { useLastValidMenu } from 'app/_components/MenuRedesign/Menu/Context/useLastValidMenu';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import type { ReactNode } from 'react';
import { useFilter } from '../Hooks/useFilter';
import { useMenuItemsCleaned } from '../Hooks/useMenuItemsCleaned';
import { useWorkingCopy } from '../Hooks/useWorkingCopy';
import { MenuEditorContext } from './MenuEditorContext';

/** Holds the working copy of the menu. Unsaved edits are dropped on unmount. */
export function MenuEditorProvider({ children }: { children: ReactNode }) {
  const { loading } = useMenu();
  const loaded = useLastValidMenu();
  const hasMenu = loaded.order.length > 0;
  const { menu, ...editing } = useWorkingCopy(loaded);
  const { active, filteredItems, ...filter } = useFilter(loaded);
  const cleaned = useMenuItemsCleaned({ ...menu, filterActive: active, filteredItems });
  return (
    <MenuEditorContext
      value={{
        loading: loading && !hasMenu,
        hasMenu,
        ...cleaned,
        ...editing,
        filterActive: active,
        onFilterChange: filter.onChange,
        inputFilterRef: filter.inputRef,
        onFilterFocus: filter.onFocus,
        onFilterClear: filter.onClear,
      }}
    >
      {children}
    </MenuEditorContext>
  );
}
