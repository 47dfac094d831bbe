import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useUpdateMenuFromEdit } from 'app/vantor/hooks/menu/mutations/useUpdateMenuFromEdit';
import { useEffect, useMemo, useState } from 'react';
import { flushSync } from 'react-dom';
import {
  cleanMenuChanges,
  type MenuItemUpdate,
  removeCategoryItem,
  updateMenuItemInfo,
} from '../model/editMenu';
import { rebaseEdits, type UnsavedEdits } from '../model/rebaseEdits';

/** The key of the toasts that report an edit. */
export const MENU_EDIT_TOAST = 'menu-edit';

/** The loaded menu with the unsaved edits applied, and the operations that edit and save it. */
export function useWorkingCopy(loaded: MyMenu) {
  const [edits, setEdits] = useState<UnsavedEdits>();
  const [menuHasChanged, setMenuHasChanged] = useState(false);
  const { updateMenu, loading: savingChanges } = useUpdateMenuFromEdit();
  const menu = useMemo(() => (edits ? rebaseEdits(edits, loaded) : loaded), [edits, loaded]);

  useUnsavedWork(Boolean(edits));
  const { closeSnackbar } = useSnackbar();
  // What the toasts say of an edit is no longer true once that is dropped.
  useEffect(() => () => closeSnackbar(MENU_EDIT_TOAST), [closeSnackbar]);

  // A dialog keeps the callbacks it was opened with, and the menu may be refetched meanwhile.
  const latest = useLatest({ loaded, menu });
  const applying = (operation: typeof updateMenuItemInfo) => (update: MenuItemUpdate) => {
    setEdits({ base: latest.current.loaded, edited: operation(latest.current.menu, update) });
    setMenuHasChanged(true);
  };

  const onSaveChanges = async () => {
    await updateMenu(cleanMenuChanges(menu));
    // Edits made during the request are still unsaved. Synchronous, so that leaving asks nothing.
    flushSync(() => setEdits((current) => (current === edits ? undefined : current)));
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
