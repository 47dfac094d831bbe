import { changesToSave } from 'app/_components/Post/PostContext/changesToSave';
import { checkIfPostIsEdited } from 'app/_components/Post/PostContext/comparator/checkIfPostIsEdited';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { EventEditMode, type PostEditorState } from 'app/_components/Post/PostContext/types';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCachedPost } from 'app/vantor/hooks/posts/query/useCachedPost';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { useRef } from 'react';

/** The open edit beside the post as colleagues have changed it since. */
export function useEditedPost() {
  const { state, saved, refreshForm, eventEditMode } = usePostContextState();
  const { isSuperAdmin } = useGetMyUserAdminLevel();
  const fetchPost = useFetchPost();
  const newest = useCachedPost(saved?.id ?? null);
  const isDeleted = Boolean(newest?.deleted);
  const edited = saved && { state, saved, isSuperAdmin };
  const isContested =
    edited !== null &&
    newest !== null &&
    !isDeleted &&
    !isEqual(newest.content, edited.saved.content) &&
    changesToSave({ ...edited, newest }).isContested;
  const latest = useLatest({ edited, isContested });

  /** What the last save was meant for, if it got no answer. */
  const unanswered = useRef<EventEditMode>(undefined);

  /** Whether the server has all that was sent, as after a lost answer. */
  function isStoredIn(post: KnownPost, { content = {}, ...place }: PostEditorState) {
    const { coverAttachmentId, ...rest } = content;
    const isCoverGone = coverAttachmentId === null && !post.content?.coverUrl;
    const sent = { ...place, content: isCoverGone ? rest : content, form: state.form };
    return !checkIfPostIsEdited({ state: sent, saved: post, isSuperAdmin });
  }

  /**
   * What to send, on top of the post as the server has it now. If that has it all already, it comes as
   * `stored`: sending it would notify everybody again. Undefined if the member must first hear that a
   * colleague has deleted the post, or changed the same part of it or of its form.
   */
  async function getChanges() {
    const { isContested: isAnnounced } = latest.current;
    if (!saved) return undefined;
    const [newest, isFormKnown] = await Promise.all([fetchPost(saved.id), refreshForm()]);
    const { edited } = latest.current;
    if (!edited || !newest || newest.deleted || !isFormKnown) return undefined;
    const { isContested, ...changes } = changesToSave({ ...edited, newest });
    if (isContested && !isAnnounced) return undefined;
    // Other occurrences may lack what this one has, unless they were sent it too.
    const isWhole =
      eventEditMode === EventEditMode.only_one || unanswered.current === eventEditMode;
    return { changes, stored: isWhole && isStoredIn(newest, changes) ? newest : undefined };
  }

  /** Sends the changes. If only the answer is lost, it resolves to the post as the server has it. */
  async function send(changes: PostEditorState, request: () => Promise<KnownPost | undefined>) {
    unanswered.current = undefined;
    try {
      return await request();
    } catch (error) {
      markHandled(error);
      if (!saved || isServerRejection(error)) throw error;
      unanswered.current = eventEditMode;
      const post = await fetchPost(saved.id, { isRepeatable: true }).catch(() => undefined);
      if (!post || !isStoredIn(post, changes)) throw error;
      return post;
    }
  }
  return { isDeleted, isContested, getChanges, send };
}
