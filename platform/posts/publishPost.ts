import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { failure, found } from '../guards';
import { announcePost } from '../inbox/announce';
import type { Folder } from '../store/folders';
import {
  type FormValue,
  mayEditPost,
  newPost,
  nextPublishedAs,
  type Post,
  placeOf,
} from '../store/posts';
import { administersRoom, isRoomMember } from '../store/rooms';
import { filesOf } from './formValues';
import { visiblePost } from './readPosts';
import { unreadChanged } from './unreadChanged';

/** What a writer may change; what is absent stays as it is. */
export type PostChanges = Partial<
  Pick<Post, 'title' | 'coverAttachmentId' | 'attachmentIds' | 'tags' | 'mentions' | 'recipientIds'>
> & { form?: Record<string, Pick<FormValue, 'value'>> };

/** A new post goes into a folder, or to its recipients alone. */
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

/** A draft may go into another folder, and takes over that folder's form. */
export function moveDraft(actor: Actor, draft: Post, folder: Folder): void {
  if (draft.folderId === folder.id) return;
  requirePoster(actor, folder.roomId);
  Object.assign(draft, { roomId: folder.roomId, folderId: folder.id, formId: folder.formId });
}

/** Fields of the form are merged one by one: a change of one field keeps all others. */
export function changePost({ store }: Actor, post: Post, { form, ...changes }: PostChanges): Post {
  Object.assign(post, changes);
  for (const [name, { value }] of Object.entries(form ?? {})) post.form[name] = { name, value };
  for (const attachment of filesOf(store, post)) attachment.draft = false;
  return post;
}

/** Publishes a draft; a post that is out already counts as edited from now on. */
export function publishPost(actor: Actor, id: number, changes: PostChanges = {}): Post {
  const { store, publish } = actor;
  const post = changePost(actor, editablePost(actor, id), changes);
  const isNew = post.status !== 'published';
  if (isNew) {
    post.status = 'published';
    post.scheduledTime = null;
    post.createdTimestamp = secondsNow();
    post.publishedAs = nextPublishedAs(store);
    store.followers.set(post.id, post.authorId);
  } else {
    post.editedTimestamp = secondsNow();
  }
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

type Shelf = Partial<Pick<Post, 'archived' | 'deleted'>>;

/** Takes a post out of its lists and counts, or back in. Its record stays for whoever has it open. */
export function shelvePost(actor: Actor, id: number, shelf: Shelf): Post {
  const post = Object.assign(editablePost(actor, id), shelf);
  actor.publish('postPublished', post);
  unreadChanged(actor, readerIds(actor, post), placeOf(post), 'shelve_post');
  return post;
}

export const deletePost = (actor: Actor, id: number) => shelvePost(actor, id, { deleted: true });

export function editablePost(actor: Actor, id: number): Post {
  const post = visiblePost(actor, id);
  if (!mayEditPost(actor.store, post, actor.member)) {
    throw failure('You may not change this post', 'FORBIDDEN');
  }
  return post;
}

/** Everybody whom a post is meant for. */
export function readerIds({ store }: Pick<Actor, 'store'>, post: Post): number[] {
  const room = post.roomId === null ? undefined : store.rooms.get(post.roomId);
  return room ? [...room.memberIds] : [post.authorId, ...post.recipientIds];
}

function requirePoster({ store, member }: Actor, roomId: number): void {
  const room = found(store.rooms.get(roomId), 'Room');
  const may = room.options.onlyOwnersPost
    ? administersRoom(room, member)
    : isRoomMember(room, member) || administersRoom(room, member);
  if (!may) throw failure('You may not post in this room', 'FORBIDDEN');
}
