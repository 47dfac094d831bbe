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
import { usePostContextState } from '../PostContext/PostContext';
import { useKeepDropped } from '../PostContext/useKeepDropped';

/** Schedules the enclosing draft, or turns the enclosing scheduled post back into a draft. */
export function useScheduledPost() {
  const {
    saved,
    notifyPolicy,
    setPublishingPost,
    getSettledState,
    refreshForm,
    checkDraft,
    createPostDraftByTypeReturnPostId,
    translateAndSetValidationErrors,
  } = usePostContextState();
  const keepDropped = useKeepDropped();
  const { updatePostDraft } = useUpdatePostDraft();
  const { cancelScheduledPost: cancel, loading: cancelLoading } = useCancelScheduledPost();
  const drawer = useDrawerContext();
  const { setShouldRefetchList } = useSplitPaneActions();
  const message = useTranslate({ id: 'scheduling_post' });
  const { displayMessage } = useSavingToast({ message, triggerOnCallback: true });
  const { closeSnackbar } = useSnackbar();

  /** Takes Unix seconds. On failure it rejects, and the composer stays as it is. */
  async function setPostSchedule(scheduledTime: number) {
    const toast = displayMessage();
    setPublishingPost(true);
    try {
      const [isFormKnown] = await Promise.all([refreshForm(), getSettledState()]);
      if (!isFormKnown) return setPublishingPost(false);
      const state = await getSettledState();
      const { content = {}, folderId, roomId } = state;
      const postId = await createPostDraftByTypeReturnPostId();
      if (!postId) throw new Error('Only a saved draft can be scheduled');
      // The server publishes this content later, so it must be as clean as for publishing.
      const input = { postId, content: cleanContent(content), folderId, roomId, notifyPolicy };
      const { data } = await updatePostDraft({ ...input, scheduledTime });
      keepDropped(data?.updatePostDraft, state);
      history.push(`${routes.scheduled}/${postId}`);
    } catch (error) {
      translateAndSetValidationErrors(error);
      setPublishingPost(false);
      // Refused, perhaps, because the draft was published elsewhere. The composer then says so.
      void checkDraft().catch(() => {});
      throw error;
    } finally {
      closeSnackbar(toast);
    }
    void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());
    setShouldRefetchList(true);
  }

  async function cancelScheduledPost() {
    if (!saved) return;
    await cancel(saved.id);
    const drawerProps = { postId: saved.id };
    drawer?.toggleRightDrawer({ open: true, type: RightDrawerType.draftPost, drawerProps })();
    history.push(routes.scheduled);
    setShouldRefetchList(true);
  }

  return { setPostSchedule, cancelScheduledPost, cancelLoading };
}
