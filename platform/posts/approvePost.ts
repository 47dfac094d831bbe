import type { Context } from '../context';
import { forbidden } from '../guards';
import { requirePoster } from '../rooms/roomAccess';
import { offeredPlugin } from '../store/plugins';
import type { Post } from '../store/posts';
import { administersRoom } from '../store/rooms';
import { placePost } from './movePost';
import { announceMove, publishPost } from './publishPost';
import { visiblePost } from './readPosts';

interface ApprovalOptions {
  roomIds?: unknown;
  formIds?: unknown;
  /** Where approved posts go. Without it they stay in their folder. */
  approvedFolderId?: number;
}

const lists = (ids: unknown, id: number | null) => Array.isArray(ids) && ids.includes(id);

/** The options of the member's approval plugin, if it covers this post. */
function approvalOf({ store, member }: Context, { roomId, formId }: Post) {
  const options: ApprovalOptions = offeredPlugin(store, 'ShowApproval', member)?.options ?? {};
  return lists(options.roomIds, roomId) && lists(options.formIds, formId) ? options : undefined;
}

/** Publishes a pending post, and moves a post to the approval plugin's folder. */
export function approvePost(context: Context, postId: number): Post {
  const { store, member } = context;
  const post = visiblePost(context, postId);
  const room = store.rooms.get(post.roomId ?? 0);
  const approval = approvalOf(context, post);
  if (!room || !(approval || administersRoom(room, member))) throw forbidden('Owners only');
  if (post.status === 'pending') publishPost(context, post.id);

  const folder = store.folders.get(approval?.approvedFolderId ?? 0);
  if (!folder || post.status !== 'published') return post;
  const before = { ...post };
  requirePoster(context, folder.roomId);
  placePost(context, post, folder);
  context.publish('postPublished', post);
  context.publish('postPublishedInRoom', post);
  announceMove(context, before, post);
  return post;
}
