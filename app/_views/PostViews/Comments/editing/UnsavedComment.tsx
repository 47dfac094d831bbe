import { keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import {
  useCommentThread,
  usePostComments,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useLayoutEffect, useState } from 'react';
import type { EditingSnapshot } from './CommentEditingStore';
import {
  type CommentState,
  contentOf,
  hasCommentContentChanged,
  hasContent,
  ModeTypes,
} from './commentState';
import { useCommentEditing } from './GlobalCommentContext';

/** What a member was writing under a post when their session ended. */
interface Interrupted {
  mode: ModeTypes;
  /** The comment that was being answered or edited. */
  activeCommentId: number | null;
  state: CommentState;
  /** The version that the server had. */
  stored?: CommentState;
}

const example: Interrupted = {
  mode: ModeTypes.add,
  activeCommentId: 0,
  state: { content: { body: '', attachments: [] } },
};

const writingIn = ({ activeCommentId, globalMode, newComment, edits }: EditingSnapshot) =>
  (globalMode === ModeTypes.edit && edits.get(activeCommentId ?? 0)) || newComment;

const differs = (state: CommentState, saved?: CommentState) =>
  saved ? hasCommentContentChanged({ state, saved }) : hasContent(state);

/**
 * Asks before changes to a posted comment are lost. New comments are drafts on the server, so only
 * the end of the session can take their last words. It keeps either, and they go on afterwards.
 */
export function UnsavedComment({ postId }: { postId: number }) {
  const { getSnapshot, isUploading } = useCommentEditing();
  const { getComment } = useCommentThread();
  const [kept] = useState(() => keptWork(`comment under post ${postId}`, example));
  const [interrupted, setInterrupted] = useState(kept.read);

  const isUnsaved = () => {
    const { state, stored, pending } = writingIn(getSnapshot());
    return pending !== 'discard' && differs(state, stored());
  };
  const isEditLost = () => {
    const { activeCommentId, globalMode } = getSnapshot();
    const isPosted = getComment(activeCommentId ?? 0)?.draft === false;
    return globalMode === ModeTypes.edit && isPosted && isUnsaved();
  };
  useUnsavedWork(() => isUploading() || isEditLost());

  const read = (): Interrupted => {
    const { activeCommentId, globalMode: mode } = getSnapshot();
    const { state, stored } = writingIn(getSnapshot());
    return { mode, activeCommentId, state, stored: stored() };
  };
  useUnsavedWork(isUnsaved, { before: 'sessionEnd', keep: { name: kept.name, read } });

  function onResumed() {
    kept.forget();
    setInterrupted(undefined);
  }
  return interrupted && <Resumption {...interrupted} onResumed={onResumed} />;
}

/** Goes on with an interrupted comment, as soon as the thread has what it belongs to. */
function Resumption({
  mode,
  activeCommentId,
  state,
  stored,
  onResumed,
}: Interrupted & { onResumed: () => void }) {
  const { getSnapshot, switchMode } = useCommentEditing();
  const { getComment } = useCommentThread();
  const { loading, commentDrafts: draft } = usePostComments();
  const target = activeCommentId ? getComment(activeCommentId) : undefined;
  const isAnswer = mode === ModeTypes.add;
  const isReady = !loading && Boolean(target || !activeCommentId || (isAnswer && draft));

  // After the layout effect that opens a stored draft.
  useLayoutEffect(() => {
    if (!isReady) return;
    // A new comment has become the stored draft.
    if (target && !(isAnswer && draft)) switchMode(target, mode);
    const writing = writingIn(getSnapshot());
    const server = contentOf(writing.state);
    // If it was continued on another device, neither version may be lost.
    const isContinued = stored && differs(writing.state, stored);
    const body = contentOf(state).body;
    writing.change({ ...contentOf(state), body: isContinued ? server.body + body : body });
    onResumed();
  });
  return null;
}
