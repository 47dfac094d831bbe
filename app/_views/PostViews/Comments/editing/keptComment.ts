import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { DEFAULT_INITIAL_STATE, EventEditMode } from 'app/_components/Post/PostContext/types';
import { keepAlso, keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { type CommentState, contentOf, ModeTypes } from './commentState';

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

/** For a comment whose post is gone: the composer opens with it as a private post, which needs no room. */
export function keepCommentAsNewPost(comment: CommentState) {
  const { body, attachments } = contentOf(comment);
  keepAlso(keptPost().name, {
    state: { ...DEFAULT_INITIAL_STATE, content: { form: { body: { value: body } }, attachments } },
    saved: null,
    isPrivate: true,
    eventEditMode: EventEditMode.only_one,
  });
}
