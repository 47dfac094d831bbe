import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';
import { filesOf } from './formValues';

/** Whether the member has viewed the post's required files. */
export const isMaterialDone = (store: Store, post: Post, member: Member) =>
  filesOf(store, post).every(({ required }) => !required) ||
  store.materialDone.has(post.id, member.id);
