import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { failure, found } from '../guards';
import { announceComment } from '../inbox/announce';
import { type PageRequest, pageOf } from '../paging';
import type { Store } from '../store';
import type { Comment } from '../store/comments';
import { administersRoom } from '../store/rooms';
import { visiblePost } from './readPosts';

export const publishedComments = (store: Store, postId: number) =>
  store.comments.filter((comment) => comment.postId === postId && !comment.draft);

export interface CommentPageInput extends PageRequest {
  postId: number;
  parentCommentId?: number | null;
}

/**
 * Comments under one parent, oldest first: the newest page, or the one before the cursor's comment.
 * The first page also includes the member's own drafts, whatever their parent.
 */
export function commentPage(actor: Actor, input: CommentPageInput) {
  const { store, member } = actor;
  const { id: postId } = visiblePost(actor, input.postId);
  const last = store.comments.get(input.cursor?.lastId ?? 0);
  const older = publishedComments(store, postId)
    .filter(({ parentId }) => parentId === (input.parentCommentId ?? 0))
    .filter((comment) => !last || newestFirst(last, comment) < 0)
    .sort(newestFirst);
  const { rows, cursor } = pageOf(older, { pageSize: input.pageSize });
  const isFirst = !last && !input.parentCommentId;
  const isOwnDraft = (one: Comment) =>
    one.draft && !one.deleted && one.postId === postId && one.authorId === member.id;
  return {
    comments: [...rows.reverse(), ...(isFirst ? store.comments.filter(isOwnDraft) : [])],
    cursor,
  };
}

const newestFirst = (a: Comment, b: Comment) =>
  b.createdTimestamp - a.createdTimestamp || b.id - a.id;

export interface NewComment {
  postId: number;
  parentId?: number;
  /** Stored HTML. */
  body: string;
  attachmentIds?: number[];
}

export function publishComment(
  actor: Actor,
  { postId, parentId = 0, body, attachmentIds = [] }: NewComment,
): Comment {
  const { store, member, publish } = actor;
  const post = visiblePost(actor, postId);
  if (post.prohibitComments || post.archived) throw failure('Comments are closed', 'FORBIDDEN');
  const comment = store.comments.add({
    postId: post.id,
    parentId,
    authorId: member.id,
    body,
    attachmentIds,
    createdTimestamp: secondsNow(),
    editedTimestamp: null,
    draft: false,
    deleted: false,
  });
  publish('postCommentPublished', comment);
  announceComment(actor, post, comment);
  return comment;
}

/** Soft delete, so that replies keep their position in the thread. */
export function deleteComment(actor: Actor, id: number): Comment {
  const { store, member, publish } = actor;
  const comment = found(store.comments.get(id), 'Comment');
  const { roomId } = visiblePost(actor, comment.postId);
  const room = roomId === null ? undefined : store.rooms.get(roomId);
  if (comment.authorId !== member.id && !(room && administersRoom(room, member))) {
    throw failure('You may not delete this comment', 'FORBIDDEN');
  }
  comment.deleted = true;
  comment.body = '';
  comment.attachmentIds = [];
  publish('postCommentPublished', comment);
  return comment;
}
