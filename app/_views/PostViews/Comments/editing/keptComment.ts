import { keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { type CommentState, ModeTypes } from './commentState';

/** What a member was writing under a post when their session ended. */
export interface Interrupted {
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

export const keptComment = (postId: number) => keptWork(`comment under post ${postId}`, example);
