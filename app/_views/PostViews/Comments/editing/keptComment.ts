import { goesOnFrom, keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import { type CommentState, contentOf, ModeTypes } from './commentState';

/** What a member was writing under a post when their session ended. */
export interface Interrupted {
  mode: ModeTypes;
  /** The comment that was being answered or edited. */
  activeCommentId: number | null;
  /** Whether the edited one was posted, and no draft. */
  isPosted?: boolean;
  state: CommentState;
  /** The version that the server had. */
  stored?: CommentState;
  /** What it may have got since. */
  unanswered?: CommentState[];
}

const example: Interrupted = {
  mode: ModeTypes.add,
  activeCommentId: 0,
  state: { content: { body: '', attachments: [] } },
};

export const keptComment = (postId: number) => keptWork(`comment under post ${postId}`, example);

/** What to go on with, now that the server has the `newest` version. */
export function resume(
  { state, stored = { content: {} }, unanswered = [] }: Interrupted,
  newest: CommentState,
) {
  const [own, theirs] = [contentOf(state), contentOf(newest)];
  const arrived = unanswered.findLast((sent) => contentOf(sent).body === theirs.body);
  // Only the words tell what has arrived. A file that was added since would count as removed elsewhere.
  const base = { ...contentOf(stored), body: contentOf(arrived ?? stored).body };
  const merged = mergeEdits(base, own, theirs);
  if (!hasConflict(base.body, own.body, theirs.body)) return merged;
  // Another device has gone on with the text, perhaps from these very words: neither may be lost.
  const added = goesOnFrom(theirs.body, own.body) ? '' : own.body;
  return { ...merged, body: theirs.body + added };
}
