/*
 * Takes a post from its edited working copy to the server and back to view mode. Publishing
 * validates first, then takes the changes from `useEditedPost`, sends them, hands the published
 * post to the post context and refetches the lists that may show it. The order matters, because
 * the member can go on typing during each await; later steps therefore read `latest.current` or
 * the settled state instead of values from the render. If the post is gone, the same button moves
 * the text into the composer instead.
 */
import { DockedBar } from 'app/_components/DockedBar';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { keepEdit } from 'app/_components/Post/PostContext/keptPost';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { leftOut } from 'app/_components/Post/PostContext/receiveForm';
import { EventEditMode, PostMode } from 'app/_components/Post/PostContext/types';
import { useKeepDropped } from 'app/_components/Post/PostContext/useKeepDropped';
import { RemovedFieldsBanner } from 'app/_components/Post/PostFormFields/RemovedFieldsBanner';
import { useOpenComposer } from 'app/_components/Post/useOpenComposer';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { useTranslation } from 'app/_translate/TranslationContext';
import { usePublishPost } from 'app/vantor/hooks/posts/mutations/usePublishPost';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { use, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { useConfirmSeriesChange } from './useConfirmSeriesChange';
import { useEditedPost } from './useEditedPost';
import { useRefetchLists } from './useRefetchLists';
import { useRescuePost } from './useRescuePost';

/** The save bar of a post in edit mode. */
export default function PublishButtons() {
  const post = usePostContextState();
  // The functions below run across several awaits, so they need the current context and not the
  // one captured when the button was pressed.
  const latest = useLatest(post);
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();
  const refetchLists = useRefetchLists();
  const edited = useEditedPost();
  const keepDropped = useKeepDropped();
  const rescuePost = useRescuePost();
  const openComposer = useOpenComposer();
  const confirmSeriesChange = useConfirmSeriesChange();
  const { publishPost, loading } = usePublishPost();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const [error, setError] = useState('');
  const [awaitsUploads, setAwaitsUploads] = useState(false);
  // Takes the upload message down during render, as soon as nothing is pending. The condition is
  // false on the next pass, so this cannot loop. Nothing is published at that moment; the member
  // presses the button again.
  if (awaitsUploads && !hasPendingFileUploads) setAwaitsUploads(false);
  useFlushFirstChange(!post.isPostEdited);

  async function publish() {
    // Validating flushes pending input, so read the working copy only afterwards.
    if (!(await post.validatePost())) return;
    // `state` is the snapshot being published. It is compared with the content after the save to
    // find out whether the member went on typing.
    const { saved, state, notifyPolicy, eventEditMode } = latest.current;
    const edit = await edited.getChanges();
    if (!saved || !edit) return;
    const { changes, stored } = edit;
    const isRecurringTemplateSaveType = eventEditMode === EventEditMode.all;
    // A `stored` post stands in for the server's answer below, so with one there is no request and
    // nothing to confirm.
    const isAsked = isRecurringTemplateSaveType && !stored;
    if (isAsked && !(await confirmSeriesChange(saved, changes))) return;
    // The id and the two options come after the spread, so they win over fields of the same name
    // in `changes`.
    const input = { ...changes, postId: saved.id, notifyPolicy, isRecurringTemplateSaveType };
    const send = async () => (await publishPost(input)).data?.publishPost;
    const published = stored ?? (await edited.send(changes, send));
    if (!published) return;
    keepDropped(published, state);

    // What was typed during the save is still to be saved.
    const { content } = await post.getSettledState();
    // Renders at once, so that `isPostEdited` on the next line is already measured against the
    // published post. With an ordinary update it could still describe the state before the save.
    flushSync(() => post.setSaved(published));
    // Both parts are needed: the content has changed since the snapshot, and it still differs from
    // what was saved. A word typed during the save keeps the post in edit mode, but a word typed
    // and removed again does not have to.
    const isLeft = content !== state.content && latest.current.isPostEdited;
    if (!isLeft) await post.setMode(PostMode.view);
    // If the post was moved, the room that it left has changed too.
    const rooms = [changes.roomId, saved.room?.id].map((id) => `rooms-${id}`);
    // A post moved from room 3 to room 5 refetches `rooms-5` and `rooms-3`, plus either the
    // private posts or the home list.
    refetchLists(...rooms, published.isPrivate ? 'privatePosts' : 'home');
    if (isRecurringTemplateSaveType) enqueueSnackbar(translate('series_is_updating'));
  }

  const errorText = useErrorText();
  const handleOnPublishUpdate = useSingleFlight(async () => {
    setError('');
    if (hasPendingFileUploads) return setAwaitsUploads(true);
    try {
      await publish();
    } catch (thrown) {
      // The bar reports this failure itself, with field errors where they apply and a banner that
      // gives the reason.
      markHandled(thrown);
      post.translateAndSetValidationErrors(thrown);
      const reason = errorText(thrown);
      setError(translate('changes_not_published', { reason }));
    }
  });

  // Nobody can save it any more, so what was written goes on in the composer.
  const isGone = edited.isDeleted || isRecordRefused(post.errorFetching);
  // The text is handed over before edit mode ends, so the working copy is still there to read. The
  // settled state replaces the one in `latest.current`, which may lack the last keystrokes.
  const goOnAsNewPost = useSingleFlight(async () => {
    if (hasPendingFileUploads) return setAwaitsUploads(true);
    const state = await post.getSettledState();
    rescuePost(keepEdit({ ...latest.current, state }).read());
    openComposer(AddPostType.Regular);
    await post.setMode(PostMode.view);
  });

  // The upload message goes before an error, since waiting for the uploads is what the member has
  // to do next.
  const message = awaitsUploads ? translate('pending_comment_uploads_error') : error;
  return (
    <Bar>
      {loading && <SavingToast message={`${translate('saving_post')}...`} />}
      {edited.isContested && <FullWidthBanner>{translate('edited_by_colleague')}</FullWidthBanner>}
      <RemovedFieldsBanner removed={leftOut(post.state)} />
      {message && <FullWidthBanner>{message}</FullWidthBanner>}
      <Button
        center
        text={translate(isGone ? 'new_post' : 'publish_changes')}
        disabled={!post.isPostEdited}
        onClick={isGone ? goOnAsNewPost : handleOnPublishUpdate}
      />
    </Bar>
  );
}

/** Skips the debounce for the first change, which enables the button and the leave prompt. */
function useFlushFirstChange(isUntouched: boolean) {
  const inputs = use(PendingInputsContext);
  useEffect(() => {
    if (!isUntouched) return;
    // React handles `input` at its root container, below the document, so the field's own handler
    // has run by the time this flushes. After the first change the listener is removed and typing
    // is debounced again.
    const flushAll = () => inputs?.flush();
    document.addEventListener('input', flushAll);
    return () => document.removeEventListener('input', flushAll);
  }, [isUntouched, inputs]);
}

const Bar = styled(DockedBar)`
  flex-direction: column;
  margin-top: 0.25rem;
  padding: 0.5rem 0;
`;
