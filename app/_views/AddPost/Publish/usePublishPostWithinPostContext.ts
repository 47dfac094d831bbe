import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import type { PostEditorState } from 'app/_components/Post/PostContext/types';
import { EventEditMode } from 'app/_components/Post/PostContext/types';
import { useKeepDropped } from 'app/_components/Post/PostContext/useKeepDropped';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { formValueErrors } from 'app/vantor/hooks/posts/formValueErrors';
import { usePublishPost } from 'app/vantor/hooks/posts/mutations/usePublishPost';
import { usePublishPrivatePost } from 'app/vantor/hooks/posts/mutations/usePublishPrivatePost';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useSendErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useState } from 'react';

export interface Published {
  postId: number;
  /** The room that the post was sent to. */
  roomId?: number | null;
}
type OnPublished = (published: Published) => void;

/** Validates and publishes the composer's post, then closes the drawer. A failure changes nothing. */
export function usePublishPostWithinPostContext() {
  const post = useLatest(usePostContextState());
  const { publishPost } = usePublishPost();
  const { publishPrivatePost } = usePublishPrivatePost();
  const drawer = useDrawerContext();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const errorText = useSendErrorText();
  const { translate } = useTranslation();
  const keepDropped = useKeepDropped();
  const [loading, setLoading] = useState(false);

  const isWholeSeries = () => post.current.eventEditMode === EventEditMode.all;

  async function send(postId: number, { content, ...state }: PostEditorState) {
    const { isPrivate, notifyPolicy } = post.current;
    if (isPrivate) {
      const { recipientUserIds, recipientEmails } = state;
      const input = { postId, content, recipientUserIds, recipientEmails };
      return (await publishPrivatePost(input)).data?.publishPrivatePost;
    }
    const { folderId, roomId } = state;
    const input = { postId, content, folderId, roomId, notifyPolicy };
    const { data } = await publishPost({ ...input, isRecurringTemplateSaveType: isWholeSeries() });
    return data?.publishPost;
  }

  /** Resolves to the post's id, or to nothing once it is on screen why there is none. */
  async function publishDraft() {
    const { checkDraft, refreshForm, createPostDraftByTypeReturnPostId } = post.current;
    const [status, isFormKnown] = await Promise.all([checkDraft(), refreshForm()]);
    const state = await post.current.getSettledState();
    if (status === 'published') return state.postId;
    if (status === 'ended' || !isFormKnown) return undefined;
    const draftId = await createPostDraftByTypeReturnPostId();
    if (!draftId) {
      enqueueError(translate('error_creating_draft'));
      return undefined;
    }
    try {
      const published = await send(draftId, state);
      if (!published) enqueueError(translate('error_publishing_post'));
      keepDropped(published, state);
      return published?.id;
    } catch (error) {
      markHandled(error);
      if (isServerRejection(error)) throw error;
      // Perhaps only the answer was lost.
      const result = await checkDraft().catch(() => 'open');
      if (result !== 'published') throw error;
      return draftId;
    }
  }

  /** Resolves to whether the post was published. */
  async function publish(onPublished?: OnPublished) {
    setLoading(true);
    post.current.setPublishingPost(true);
    // Wait for a save in flight: arriving after the publish, it would be refused or overwrite it.
    const state = await post.current.getSettledState();
    const recipients = [...(state.recipientUserIds ?? []), ...(state.recipientEmails ?? [])];
    if (post.current.isPrivate && !recipients.length) {
      enqueueError(translate('recipient_required'));
      return false;
    }
    const postId = await publishDraft();
    if (!postId) return false;

    void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());
    onPublished?.({ postId, roomId: state.roomId });
    if (isWholeSeries()) enqueueSnackbar(translate('series_is_updating'));
    return true;
  }

  function report(error: unknown) {
    markHandled(error);
    post.current.translateAndSetValidationErrors(error);
    if (formValueErrors(error).length) return;
    enqueueError(`${translate('error_publishing_post')} ${errorText(error)}`);
  }

  const publishPostWithinContext = useSingleFlight(async (onPublished?: OnPublished) => {
    let isPublished = false;
    try {
      isPublished = (await post.current.validatePost()) && (await publish(onPublished));
    } catch (error) {
      report(error);
    }
    setLoading(false);
    if (!isPublished) post.current.setPublishingPost(false);
  });

  return { publishPostWithinContext, loading };
}
