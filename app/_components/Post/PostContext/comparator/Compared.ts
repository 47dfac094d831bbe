import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { PostEditorState } from '../types';

/** The working copy of a post beside the post as the server has it. */
export interface Compared {
  state: PostEditorState;
  saved: KnownPost;
}
