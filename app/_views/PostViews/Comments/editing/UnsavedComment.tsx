import { keepTextAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isLoggedIn } from 'app/_helpers/auth/utils';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { keepWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  useCommentThread,
  usePostComments,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useIsPostGone } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { useEffect, useLayoutEffect, useState } from 'react';
import { type EditingSnapshot, isLost, savesItself } from './CommentEditingStore';
import { contentOf, hasContent, ModeTypes } from './commentState';
import { useCommentEditing } from './GlobalCommentContext';
import { type Interrupted, keptComment, resume } from './keptComment';

const writingIn = ({ activeCommentId, globalMode, newComment, edits }: EditingSnapshot) =>
  (globalMode === ModeTypes.edit && edits.get(activeCommentId ?? 0)) || newComment;

/**
 * Asks before changes to a posted comment are lost. New comments are drafts on the server, so only
 * a reload or the end of the session can take their last words. It keeps them for the next visit.
 */
export function UnsavedComment({ postId }: { postId: number }) {
  const { getSnapshot, isUploading, isSaving: hasRequests, subscribe } = useCommentEditing();
  const { isShown } = useCommentThread();
  const [kept] = useState(() => keptComment(postId));
  const isUnsaved = () => isLost(writingIn(getSnapshot()));
  const isSaving = () => savesItself(writingIn(getSnapshot()));
  const [interrupted, setInterrupted] = useState(() => (isUnsaved() ? undefined : kept.read()));
  // What goes on from the last visit needs no copy, which the next page would take for the newest.
  useEffect(() => {
    if (isLost(writingIn(getSnapshot()))) keepWork(kept.name, []);
  }, [kept, getSnapshot]);
  const read = (): Interrupted => {
    const { activeCommentId, globalMode: mode } = getSnapshot();
    const { state, queue, rival, isPosted } = writingIn(getSnapshot());
    // Until the writer has decided, the rival counts as written since.
    const { stored, unanswered } = rival ? {} : queue;
    return { mode, activeCommentId, isPosted, state, stored, unanswered };
  };
  const keep = { name: kept.name, read };
  useUnsavedWork(isUploading);
  useUnsavedWork(() => isUnsaved() && !isSaving(), { keep });
  useUnsavedWork(isSaving, { before: 'sessionEnd', keep });
  // Signing out on purpose ends the requests, and keeps nothing.
  useUnsavedWork(hasRequests, { before: 'signOut' });

  /** A closed post goes on saving, but the page may be closed too before the line is back. */
  function keepUntilSaved() {
    keepWork(kept.name, [read()]);
    const stop = subscribe(() => {
      if (isUnsaved()) return;
      stop();
      keepWork(kept.name, []);
    });
  }

  const readPost = useReadPost();
  const isPostGone = useIsPostGone();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  /** A draft is out of reach once its post has been deleted or its room closed to the member. */
  const rescue = useLatest(async () => {
    if (isLoggedIn() && isSaving() && !isShown()) keepUntilSaved();
    const { state, pending, isPosted } = writingIn(getSnapshot());
    const isWritten = isPosted ? isUnsaved() : hasContent(state) && pending !== 'discard';
    // A sign-out in another tab closes the post too, and leaves nobody to ask for.
    if (!isWritten || !isLoggedIn()) return;
    if (!readPost(postId)?.deleted && !(await isPostGone(postId))) return;
    kept.forget();
    keepTextAsNewPost(contentOf(state));
    enqueueSnackbar(translate('commented_post_is_gone'), TEXT_IS_KEPT);
  });
  // The comment's editor reports its last keys as it unmounts, which may come after this.
  useEffect(() => () => queueMicrotask(() => void rescue.current()), [rescue]);

  function onResumed() {
    kept.forget();
    setInterrupted(undefined);
  }
  return interrupted && <Resumption interrupted={interrupted} onResumed={onResumed} />;
}

/** Goes on with an interrupted comment, as soon as the thread has what it belongs to. */
function Resumption({
  interrupted,
  onResumed,
}: {
  interrupted: Interrupted;
  onResumed: () => void;
}) {
  const { mode, activeCommentId } = interrupted;
  const { getSnapshot, switchMode } = useCommentEditing();
  const { getComment } = useCommentThread();
  const { loading, error, commentDrafts: draft } = usePostComments();
  const target = activeCommentId ? getComment(activeCommentId) : undefined;
  // Beside "add", the mode is "view" once another comment has been finished.
  const isNew = mode !== ModeTypes.edit;
  // Drafts come with the first page, so this one was deleted elsewhere.
  const isGone = !isNew && interrupted.isPosted === false && !target && !error;
  const isReady = !loading && Boolean(target || !activeCommentId || (isNew && draft) || isGone);

  // After the layout effect that opens a stored draft.
  useLayoutEffect(() => {
    if (!isReady) return;
    // A new comment has become the stored draft, which is hidden while comments are off.
    if (isNew && draft) switchMode(draft, ModeTypes.edit);
    else if (target) switchMode(target, mode);
    const writing = writingIn(getSnapshot());
    // What the server had is gone too, with its files.
    const { state } = interrupted;
    const left = isGone ? { mode, activeCommentId, state } : interrupted;
    writing.change(resume(left, writing.state));
    onResumed();
  });
  return null;
}
