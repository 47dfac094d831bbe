import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useUpdateMenuFromEdit } from 'app/vantor/hooks/menu/mutations/useUpdateMenuFromEdit';
import { useMemo, useState } from 'react';
import {
  cleanMenuChanges,
  type MenuItemUpdate,
  removeCategoryItem,
  updateMenuItemInfo,
} from '../model/editMenu';
import { rebaseEdits, type UnsavedEdits } from '../model/rebaseEdits';

/** The loaded menu with the unsaved edits applied, and the operations that edit and save it. */
export function useWorkingCopy(loaded: MyMenu) {
  const [edits, setEdits] = useState<UnsavedEdits>();
  const [menuHasChanged, setMenuHasChanged] = useState(false);
  const { updateMenu, loading: savingChanges } = useUpdateMenuFromEdit();
  const menu = useMemo(() => (edits ? rebaseEdits(edits, loaded) : loaded), [edits, loaded]);

  // A dialog keeps the callbacks it was opened with, and the menu may be refetched meanwhile.
  const latest = useLatest({ loaded, menu });
  const applying = (operation: typeof updateMenuItemInfo) => (update: MenuItemUpdate) => {
    setEdits({ base: latest.current.loaded, edited: operation(latest.current.menu, update) });
    setMenuHasChanged(true);
  };

  const onSaveChanges = async () => {
    await updateMenu(cleanMenuChanges(menu));
    // Edits made during the request are still unsaved.
    setEdits((current) => (current === edits ? undefined : current));
  };

  return {
    menu,
    onUpdateMenuItem: applying(updateMenuItemInfo),
    onRemoveCategoryItem: applying(removeCategoryItem),
    menuHasChanged,
    onSaveChanges,
    savingChanges,
  };
}
