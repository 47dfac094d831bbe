import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { badInput, forbidden, found, notFound } from '../guards';
import { announceComment } from '../inbox/announce';
import { type PageRequest, pageOf } from '../paging';
import type { Store } from '../store';
import { type Comment, isOpenTo } from '../store/comments';
import { isAdministrator, type Member } from '../store/members';
import { offeredPlugin } from '../store/plugins';
import { hasCommentsOff, type Post } from '../store/posts';
import { administersRoom } from '../store/rooms';
import { visiblePost } from './readPosts';

/** Deleted ones included, which keep their place in the thread. */
export const publishedComments = (store: Store, postId: number, reader: Member) =>
  store.comments.filter(
    (comment) => comment.postId === postId && !comment.draft && isOpenTo(store, comment, reader),
  );

export const totalComments = (store: Store, { id }: Post, reader: Member) =>
  publishedComments(store, id, reader).filter(({ deleted }) => !deleted).length;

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
  const older = publishedComments(store, postId, member)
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

/** A comment and its post. What the caller may not read doesn't exist for them. */
export function visibleComment(actor: Actor, id: number) {
  const comment = found(actor.store.comments.get(id), 'Comment');
  if (!isOpenTo(actor.store, comment, actor.member)) throw notFound('Comment');
  return { comment, post: visiblePost(actor, comment.postId) };
}

function moderates({ store, member }: Actor, roomId: number | null): boolean {
  const room = store.rooms.get(roomId ?? 0);
  return room ? administersRoom(room, member) : isAdministrator(member);
}

/** Authors and moderators may change a comment. Archiving the post freezes the published ones. */
function changeableComment(actor: Actor, id: number) {
  const { comment, post } = visibleComment(actor, id);
  const isEntitled =
    comment.authorId === actor.member.id ||
    moderates(actor, comment.writtenInRoomId ?? post.roomId);
  if (!isEntitled || (post.archived && !comment.draft)) {
    throw forbidden('You may not change this comment');
  }
  return { comment, post };
}

/** Reporting is in the comment's menu, which only its author and moderators have. */
export function requireReportable(actor: Actor, id: number): void {
  const { comment } = changeableComment(actor, id);
  if (comment.draft || !offeredPlugin(actor.store, 'UGCReporting', actor.member)) {
    throw forbidden('This comment cannot be reported');
  }
}

function requireOpen({ store }: Actor, post: Post): void {
  const { archived, deleted, status } = post;
  if (
    hasCommentsOff(store, post) ||
    archived ||
    deleted ||
    status === 'draft' ||
    status === 'scheduled'
  ) {
    throw forbidden('Comments are closed');
  }
}

export function requireUndeleted({ deleted }: Comment): void {
  if (deleted) throw badInput('This comment has been deleted');
}

function requireParent({ store, member }: Actor, postId: number, parentId: number): void {
  const isParent = ({ id }: Comment) => id === parentId;
  if (parentId && !publishedComments(store, postId, member).some(isParent))
    throw notFound('Parent comment');
}

export type CommentContent = Partial<Pick<Comment, 'body' | 'attachmentIds'>>;
export type NewComment = CommentContent & { postId: number; parentId?: number };

export function createCommentDraft(
  actor: Actor,
  { postId, parentId = 0, body = '', attachmentIds = [] }: NewComment,
): Comment {
  requireOpen(actor, visiblePost(actor, postId));
  requireParent(actor, postId, parentId);
  return actor.store.comments.add({
    postId,
    parentId,
    authorId: actor.member.id,
    body,
    attachmentIds,
    createdTimestamp: secondsNow(),
    editedTimestamp: null,
    draft: true,
    deleted: false,
  });
}

/** Builds the new content. Only called once the member is known to have the right to change it. */
type ContentFor = (comment: Comment) => CommentContent;

export function saveCommentDraft(
  actor: Actor,
  id: number,
  contentFor: ContentFor,
  parentId?: number,
): Comment {
  const { comment } = changeableComment(actor, id);
  requireUndeleted(comment);
  if (!comment.draft) throw badInput('This comment is already published');
  if (parentId !== undefined) {
    requireParent(actor, comment.postId, parentId);
    comment.parentId = parentId;
  }
  return Object.assign(comment, contentFor(comment));
}

/** Publishes a draft, or marks an already published comment as edited. */
export function publishComment(
  actor: Actor,
  id: number,
  contentFor: ContentFor = () => ({}),
  notifyPolicy: Post['notifyPolicy'] = 'standard',
): Comment {
  const { store, member } = actor;
  const { comment, post } = changeableComment(actor, id);
  requireUndeleted(comment);
  const isNew = comment.draft;
  if (isNew) requireOpen(actor, post);
  const { body, attachmentIds } = { ...comment, ...contentFor(comment) };
  if (!body && !attachmentIds.length) throw badInput('The comment is empty');

  Object.assign(comment, { body, attachmentIds, draft: false });
  comment[isNew ? 'createdTimestamp' : 'editedTimestamp'] = secondsNow();
  // Whoever can't read a comment would find its replies without it.
  if (isNew) comment.writtenInRoomId = store.comments.get(comment.parentId)?.writtenInRoomId;
  for (const file of store.attachments.pick(attachmentIds)) file.draft = false;
  emit(actor, comment);

  const toAll = notifyPolicy === 'allMembers' && moderates(actor, post.roomId);
  if (toAll || (isNew && notifyPolicy !== 'silent')) announceComment(actor, post, comment, toAll);
  if (isNew) store.followers.set(post.id, member.id);
  return comment;
}

/** Soft delete, so that replies keep their position in the thread. */
export function deleteComment(actor: Actor, id: number): Comment {
  const { comment } = changeableComment(actor, id);
  Object.assign(comment, { deleted: true, body: '', attachmentIds: [] });
  if (!comment.draft) emit(actor, comment);
  return comment;
}

/** Events are serialised later, so each gets a copy of the comment as it is now. */
const emit = ({ publish }: Actor, comment: Comment) =>
  publish('postCommentPublished', { ...comment });

/** For times and figures only, which count what a reader may not read too. */
export const commentsOn = (store: Store, { id }: Post) =>
  store.comments.filter(({ postId, draft, deleted }) => postId === id && !draft && !deleted);

/** When the post was published or last commented on. */
export const lastActivityOf = (store: Store, post: Post) =>
  Math.max(
    post.createdTimestamp,
    ...commentsOn(store, post).map(({ createdTimestamp }) => createdTimestamp),
  );
