import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { Translate } from 'app/_translate';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useFetchMenu, useFollowMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { WRITE_TIME_LIMIT } from 'lib/http';
import { isUndone } from '../model/rebaseEdits';

/** The name under which unsaved edits of the menu are kept. */
export const KEPT_MENU = 'menu';

let stopFollowing = () => {};
onSessionChange(() => stopFollowing());

/**
 * Returns a function that saves the menu. A save replaces the whole menu, and a colleague's may arrive
 * after ours although it was sent before they could know of it. Then the member is told, on whatever
 * screen they are, and finds their edits in the editor again.
 */
export function useFollowedSave() {
  const followMenu = useFollowMenu();
  const fetchMenu = useFetchMenu();
  const { enqueueSnackbar } = useSnackbar();
  return async (base: MyMenu, save: () => Promise<MyMenu>) => {
    // What this save changes is no loss of an earlier one's.
    stopFollowing();
    const saved = { base, edited: await save() };
    let isFollowing = true;
    const unsubscribe = followMenu(async (menu) => {
      if (!isUndone(saved, menu)) return;
      // It may be an answer from before the save that has arrived late.
      const newest = await fetchMenu().catch(() => undefined);
      if (!isFollowing || !isUndone(saved, newest ?? menu)) return;
      stopFollowing();
      keepAlso(KEPT_MENU, saved);
      enqueueSnackbar(<Translate id="menu_save_replaced" />);
    });
    const timer = setTimeout(() => stopFollowing(), WRITE_TIME_LIMIT);
    stopFollowing = () => {
      isFollowing = false;
      clearTimeout(timer);
      unsubscribe();
    };
  };
}
