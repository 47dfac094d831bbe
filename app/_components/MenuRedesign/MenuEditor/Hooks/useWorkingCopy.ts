import { isFilled } from 'app/_components/MenuRedesign/Menu/Context/useLastValidMenu';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { PhraseError } from 'app/_translate/PhraseError';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useUpdateMenuFromEdit } from 'app/vantor/hooks/menu/mutations/useUpdateMenuFromEdit';
import { useFetchMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { useEffect, useMemo, useState } from 'react';
import { flushSync } from 'react-dom';
import {
  cleanMenuChanges,
  type MenuItemUpdate,
  removeCategoryItem,
  updateMenuItemInfo,
} from '../model/editMenu';
import { isContested, rebaseEdits, type UnsavedEdits } from '../model/rebaseEdits';
import { KEPT_MENU, useFollowedSave } from './useFollowedSave';

/** The key of the toasts that report an edit. */
export const MENU_EDIT_TOAST = 'menu-edit';

const NO_MENU: MyMenu = { order: [], menuItems: {} };
const NO_EDITS: UnsavedEdits = { base: NO_MENU, edited: NO_MENU };

/** The loaded menu with the unsaved edits applied, and the operations that edit and save it. */
export function useWorkingCopy(loaded: MyMenu) {
  const kept = useKeptWork(KEPT_MENU, NO_EDITS);
  const [edits, setEdits] = useState(kept);
  const [menuHasChanged, setMenuHasChanged] = useState(Boolean(kept));
  const fetchMenu = useFetchMenu();
  const [savingChanges, setSavingChanges] = useState(false);
  const { updateMenu } = useUpdateMenuFromEdit();
  const followedSave = useFollowedSave();
  const menu = useMemo(() => (edits ? rebaseEdits(edits, loaded) : loaded), [edits, loaded]);

  useUnsavedWork(Boolean(edits), { keep: { name: KEPT_MENU, read: () => edits } });
  const { closeSnackbar, enqueueSnackbar } = useSnackbar();
  // What the toasts say of an edit is no longer true once that is dropped.
  useEffect(() => () => closeSnackbar(MENU_EDIT_TOAST), [closeSnackbar]);

  const contested = useTranslate({ id: 'edited_by_colleague' });
  const hasConflict = useMemo(() => edits && isContested(edits, loaded), [edits, loaded]);
  useEffect(() => {
    if (hasConflict && !savingChanges) enqueueSnackbar(contested);
  }, [hasConflict, savingChanges, contested, enqueueSnackbar]);

  // A dialog keeps the callbacks it was opened with, and the menu may be refetched meanwhile.
  const latest = useLatest({ loaded, menu });
  const applying = (operation: typeof updateMenuItemInfo) => (update: MenuItemUpdate) => {
    setEdits({ base: latest.current.loaded, edited: operation(latest.current.menu, update) });
    setMenuHasChanged(true);
  };

  const onSaveChanges = async () => {
    setSavingChanges(true);
    try {
      // The operation replaces the whole menu.
      const newest = await fetchMenu();
      if (!newest || !isFilled(newest)) throw new PhraseError('action_failed');
      const pressed = { base: loaded, edited: menu };
      if (isContested(pressed, newest)) return false;
      await followedSave(newest, () => updateMenu(cleanMenuChanges(rebaseEdits(pressed, newest))));
    } finally {
      setSavingChanges(false);
    }
    // Edits made during the request are still unsaved. Synchronous, so that leaving asks nothing.
    flushSync(() => setEdits((current) => (current === edits ? undefined : current)));
    return true;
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
