import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import type { PostEditorState } from 'app/_components/Post/PostContext/types';
import { EventEditMode } from 'app/_components/Post/PostContext/types';
import type { DraftNews } from 'app/_components/Post/PostContext/useDraftVersions';
import { useKeepDropped } from 'app/_components/Post/PostContext/useKeepDropped';
import { showNews } from 'app/_components/Post/PostFormFields/showNews';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { formValueErrors } from 'app/vantor/hooks/posts/formValueErrors';
import { usePublishPost } from 'app/vantor/hooks/posts/mutations/usePublishPost';
import { usePublishPrivatePost } from 'app/vantor/hooks/posts/mutations/usePublishPrivatePost';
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

  async function publish(seen: DraftNews | null, onPublished?: OnPublished) {
    const sent = await post.current.sendDraft({ send }, seen);
    if (!sent) return showNews();
    keepDropped(sent.post, sent.state);
    void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());
    onPublished?.({ postId: sent.post.id, roomId: sent.state.roomId });
    if (isWholeSeries()) enqueueSnackbar(translate('series_is_updating'));
  }

  function report(error: unknown) {
    markHandled(error);
    post.current.translateAndSetValidationErrors(error);
    if (formValueErrors(error).length) return;
    const isWhole = error instanceof PhraseError;
    const reason = isWhole ? translate(error.id) : errorText(error);
    enqueueError(isWhole ? reason : `${translate('error_publishing_post')} ${reason}`);
  }

  const publishPostWithinContext = useSingleFlight(async (onPublished?: OnPublished) => {
    const seen = post.current.getSeenNews();
    try {
      if (!(await post.current.validatePost())) return;
      setLoading(true);
      await publish(seen, onPublished);
    } catch (error) {
      report(error);
    } finally {
      setLoading(false);
    }
  });

  return { publishPostWithinContext, loading };
}
