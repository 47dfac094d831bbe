import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { Translate } from 'app/_translate';
import { useFollowMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { WRITE_TIME_LIMIT } from 'lib/http';
import { includesEdits, type UnsavedEdits } from '../model/rebaseEdits';

/** The name under which unsaved edits of the menu are kept. */
export const KEPT_MENU = 'menu';

let stopFollowing = () => {};
onSessionChange(() => stopFollowing());

/**
 * Returns a function to call after a save. A save replaces the whole menu, and a colleague's may arrive
 * after ours although it was sent before they could know of it. Then the member is told, on whatever
 * screen they are, and finds their edits in the editor again.
 */
export function useReportReplaced() {
  const followMenu = useFollowMenu();
  const { enqueueSnackbar } = useSnackbar();
  return (saved: UnsavedEdits) => {
    stopFollowing();
    const unsubscribe = followMenu((menu) => {
      if (includesEdits(menu, saved)) return;
      stopFollowing();
      keepAlso(KEPT_MENU, saved);
      enqueueSnackbar(<Translate id="menu_save_replaced" />);
    });
    const timer = setTimeout(unsubscribe, WRITE_TIME_LIMIT);
    stopFollowing = () => {
      clearTimeout(timer);
      unsubscribe();
    };
  };
}
