import { changesToSave } from 'app/_components/Post/PostContext/changesToSave';
import { checkIfPostIsEdited } from 'app/_components/Post/PostContext/comparator/checkIfPostIsEdited';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import type { PostEditorState } from 'app/_components/Post/PostContext/types';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useCachedPost } from 'app/vantor/hooks/posts/query/useCachedPost';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';

/** The open edit beside the post as colleagues have changed it since. */
export function useEditedPost() {
  const { state, saved, refreshForm } = usePostContextState();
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

  /**
   * What to send, on top of the post as the server has it now. Undefined if the member must first
   * hear that a colleague has deleted the post, or changed the same part of it or of its form.
   */
  async function getChanges() {
    const { isContested: isAnnounced } = latest.current;
    if (!saved) return undefined;
    const [newest, isFormKnown] = await Promise.all([fetchPost(saved.id), refreshForm()]);
    const { edited } = latest.current;
    if (!edited || !newest || newest.deleted || !isFormKnown) return undefined;
    const { isContested, ...changes } = changesToSave({ ...edited, newest });
    return isContested && !isAnnounced ? undefined : changes;
  }

  /** The saved post, if the server has what was sent and only its answer was lost. */
  async function findSaved(sent: PostEditorState) {
    if (!saved) return undefined;
    const stored = await fetchPost(saved.id, { isRepeatable: true }).catch(() => undefined);
    if (!stored || checkIfPostIsEdited({ state: sent, saved: stored, isSuperAdmin }))
      return undefined;
    return stored;
  }
  return { isDeleted, isContested, getChanges, findSaved };
}
