import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { forbidden, found } from '../guards';
import { announceEdit, announcePost, assigneeIdsOf } from '../inbox/announce';
import { requirePoster } from '../rooms/roomAccess';
import type { Store } from '../store';
import {
  type FormValue,
  mayChangePost,
  newPost,
  nextPublishedAs,
  type Post,
  placeOf,
} from '../store/posts';
import { filesOf, finishValues } from './formValues';
import { knownPost } from './readPosts';
import {
  chooseLeader,
  occurrencesAfter,
  requireValidRule,
  type SeriesEdit,
  seriesOf,
  updateSeries,
} from './series';
import { trackClosing } from './tickets';
import { unreadChanged } from './unreadChanged';

/** The fields an author may change. Omitted fields are left unchanged. */
export type PostChanges = Partial<
  Pick<
    Post,
    | 'title'
    | 'coverAttachmentId'
    | 'attachmentIds'
    | 'tags'
    | 'mentions'
    | 'recipientIds'
    | 'notifyPolicy'
  >
> & { form?: Record<string, Pick<FormValue, 'value'>> };

/** Without a folder, the post is private to its recipients. */
export type NewPost = PostChanges & { folderId?: number };

export function createDraft(actor: Actor, { folderId, ...changes }: NewPost): Post {
  const { store, member } = actor;
  const folder = folderId === undefined ? undefined : found(store.folders.get(folderId), 'Folder');
  if (folder) requirePoster(actor, folder.roomId);
  const post = store.posts.add(
    newPost({
      title: '',
      authorId: member.id,
      formId: folder?.formId ?? Number(store.organisation.settings.private_message_form_id),
      roomId: folder?.roomId ?? null,
      folderId: folder?.id ?? null,
    }),
  );
  return changePost(actor, post, changes);
}

/** Form values are merged per field, so changing one keeps the others. */
export function changePost({ store }: Actor, post: Post, { form, ...changes }: PostChanges): Post {
  Object.assign(post, changes);
  for (const [name, { value }] of Object.entries(form ?? {})) post.form[name] = { name, value };
  if (form?.ticket_status) trackClosing(post);
  if (post.status !== 'draft') releaseFiles(store, post);
  return post;
}

/** Clients hide draft attachments from readers, so a post that leaves the drafts clears the flag. */
export function releaseFiles(store: Store, post: Post): void {
  for (const attachment of filesOf(store, post)) attachment.draft = false;
}

/** Publishes a draft, or marks an already published post as edited. */
export function publishPost(
  actor: Actor,
  id: number,
  changes: PostChanges = {},
  edit?: SeriesEdit,
): Post {
  const { store, publish } = actor;
  const post = editablePost(actor, id);
  requireValidRule({ ...post.form, ...changes.form }, edit);
  const assignedBefore = assigneeIdsOf(store, edit?.before ?? post);
  changePost(actor, post, changes);
  const isNew = post.status !== 'published';
  if (post.status === 'draft') finishValues(store, post, actor.member);
  if (isNew) {
    if (post.roomId !== null)
      requirePoster({ ...actor, member: authorOf(store, post) }, post.roomId);
    releaseFiles(store, post);
    post.status = 'published';
    post.scheduledTime = null;
    post.createdTimestamp = secondsNow();
    post.publishedAs = nextPublishedAs(store);
    store.followers.set(post.id, post.authorId);
  } else {
    post.editedTimestamp = secondsNow();
    announceEdit(actor, post, assignedBefore, edit?.isForAll ? occurrencesAfter(store, post) : []);
    if (edit && edit.before.folderId !== post.folderId) announceMove(actor, edit.before, post);
  }
  updateSeries(actor, post, edit);
  publish('postPublished', post);
  if (isNew) {
    publish('postPublishedInRoom', post);
    publish('postPublishedInHomefeed', post);
    const others = readerIds(actor, post).filter((readerId) => readerId !== post.authorId);
    unreadChanged(actor, others, placeOf(post), 'new_post');
    announcePost(actor, post);
  }
  return post;
}

/** Tells the members of the room that a published post has left, and those of the one it has come to. */
export function announceMove(actor: Actor, before: Post, post: Post): void {
  unreadChanged(actor, readerIds(actor, before), placeOf(before), 'shelve_post');
  unreadChanged(actor, readerIds(actor, post), placeOf(post), 'new_post');
}

export const authorOf = ({ members }: Store, { authorId }: Post) =>
  found(members.get(authorId), 'Author');

type Removal = Partial<Pick<Post, 'archived' | 'deleted' | 'restoredTimestamp'>>;

/** Archives, deletes or restores a post. The record is kept for clients that have it open. */
export function setPostRemoval(actor: Actor, id: number, removal: Removal): Post {
  const post = Object.assign(editablePost(actor, id), removal);
  chooseLeader(actor.store, post);
  actor.publish('postPublished', post);
  if (post.status === 'published')
    unreadChanged(actor, readerIds(actor, post), placeOf(post), 'shelve_post');
  return post;
}

/** With `isForAll`, deletes every occurrence of a recurring event that the member may change. */
export function deletePost(actor: Actor, id: number, isForAll = false): Post {
  const { store, member, publish } = actor;
  const post = editablePost(actor, id);
  for (const other of isForAll ? seriesOf(store, post) : []) {
    if (other === post || other.deleted || !mayChangePost(store, other, member)) continue;
    other.deleted = true;
    publish('postPublished', other);
  }
  return setPostRemoval(actor, id, { deleted: true });
}

export function editablePost(actor: Actor, id: number): Post {
  const post = knownPost(actor, id);
  if (!mayChangePost(actor.store, post, actor.member)) {
    throw forbidden('You may not change this post');
  }
  return post;
}

/** The post's audience: the room's members, or the author and recipients of a private post. */
export function readerIds({ store }: Pick<Actor, 'store'>, post: Post): number[] {
  const room = post.roomId === null ? undefined : store.rooms.get(post.roomId);
  return room ? [...room.memberIds] : [post.authorId, ...post.recipientIds];
}
