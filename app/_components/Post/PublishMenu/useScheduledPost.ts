import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSavingToast } from 'app/_components/ToastNotifications/useSavingToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';
import { routes } from 'app/navigation/routes';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { cleanContent } from 'app/vantor/hooks/posts/mutations/cleanContent';
import { useCancelScheduledPost } from 'app/vantor/hooks/posts/mutations/useCancelScheduledPost';
import { useUpdatePostDraft } from 'app/vantor/hooks/posts/mutations/useUpdatePostDraft';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { usePostContextState } from '../PostContext/PostContext';
import type { DraftNews } from '../PostContext/useDraftVersions';
import { useKeepDropped } from '../PostContext/useKeepDropped';
import type { Publication } from '../PostContext/useServerDraft';
import { showNews } from '../PostFormFields/showNews';

/** Schedules the enclosing draft, or turns the enclosing scheduled post back into a draft. */
export function useScheduledPost() {
  const { saved, notifyPolicy, sendDraft, translateAndSetValidationErrors } = usePostContextState();
  const keepDropped = useKeepDropped();
  const { updatePostDraft } = useUpdatePostDraft();
  const { cancelScheduledPost: cancel, loading: cancelLoading } = useCancelScheduledPost();
  const drawer = useDrawerContext();
  const { setShouldRefetchList, openDetails } = useSplitPaneActions();
  const message = useTranslate({ id: 'scheduling_post' });
  const { displayMessage } = useSavingToast({ message, triggerOnCallback: true });
  const { closeSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const errorText = useErrorText();

  /**
   * Takes Unix seconds, and the news that the author had seen before the dialog opened. A failure is
   * shown, and leaves the composer as it is.
   */
  async function setPostSchedule(scheduledTime: number, seen: DraftNews | null) {
    const toast = displayMessage();
    try {
      const publication: Publication = {
        isRepeatable: true,
        async send(postId, { content = {}, folderId, roomId }) {
          // The server publishes this content later, so it must be as clean as for publishing.
          const input = { postId, content: cleanContent(content), folderId, roomId, notifyPolicy };
          return (await updatePostDraft({ ...input, scheduledTime })).data?.updatePostDraft;
        },
      };
      const sent = await sendDraft(publication, seen);
      if (!sent) return showNews();
      keepDropped(sent.post, sent.state);
      void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());
      openDetails(`${routes.scheduled}/${sent.post.id}`);
      setShouldRefetchList(true);
    } catch (error) {
      markHandled(error);
      translateAndSetValidationErrors(error);
      enqueueError(errorText(error));
    } finally {
      closeSnackbar(toast);
    }
  }

  async function cancelScheduledPost() {
    if (!saved) return;
    await cancel(saved.id);
    setShouldRefetchList(true);
    // First, since the drawer would make way for it on a phone.
    await history.push(routes.scheduled);
    const drawerProps = { postId: saved.id };
    drawer?.toggleRightDrawer({ open: true, type: RightDrawerType.draftPost, drawerProps })();
  }

  return { setPostSchedule, cancelScheduledPost, cancelLoading };
}
