/*
 * Gives tests short calls for acting as a named member. The username is resolved once to an actor,
 * and each call then runs the same functions for posts, comments, chats and groups with that
 * actor, so their permission checks apply here too. The helpers below translate the convenient
 * input, such as room names and plain `text`, into the ids and form fields those functions take.
 */
import { randomUUID } from 'node:crypto';
import { announceTyping, deleteMessage, editMessage, sendMessage } from './chat/messages';
import type { Actor } from './context';
import type { Engine } from './engine';
import { createGroup } from './groups/editGroup';
import { found } from './guards';
import {
  createCommentDraft,
  deleteComment,
  type NewComment,
  publishComment,
} from './posts/comments';
import {
  createDraft,
  deletePost,
  editablePost,
  type NewPost,
  type PostChanges,
  publishPost,
} from './posts/publishPost';
import type { ChatMessage } from './store/chat';
import type { Comment } from './store/comments';
import type { Group } from './store/groups';
import { findMemberByLogin } from './store/members';
import { isPrivate, type Post } from './store/posts';
import { isRoomMember, roomsOf } from './store/rooms';

type Written<Content> = Content & {
  /** Stored HTML of the post's text. */
  text?: string;
};

/** Lets a test act as another member, with the usual counters, events and notifications. */
export interface Colleague {
  /** Publishes in the room's first folder or, without a room, only to the recipients. */
  publishPost(post: Written<NewPost> & { room?: string }): Post;
  editPost(id: number, changes: Written<PostChanges>): Post;
  deletePost(id: number): Post;
  comment(comment: NewComment): Comment;
  editComment(id: number, body: string): Comment;
  deleteComment(id: number): Comment;
  /** The id of their group chat of this name, or of their direct message with this username. */
  chatId(nameOrUsername: string): number;
  /**
   * Each call gets a random uuid unless one is passed. Passing the same one twice simulates a
   * repeated send, which returns the first message.
   */
  sendMessage(roomId: number, content: string, uuid?: string): ChatMessage;
  editMessage(id: number, content: string): ChatMessage;
  deleteMessage(id: number): ChatMessage;
  typeIn(roomId: number): void;
  /** Creates a group whose members are picked by hand. */
  createGroup(name: string): Group;
}

/**
 * Throws if nobody has this username. The actor's events go to the engine's own bus, so
 * subscribers receive them like those of a real request.
 */
export function actorNamed({ store, events }: Engine, username: string): Actor {
  const member = found(findMemberByLogin(store, username), 'Member');
  return { store, member, publish: (topic, payload) => events.publish(topic, payload) };
}

export function colleagueOf(engine: Engine, username: string): Colleague {
  const actor = actorNamed(engine, username);
  return {
    // An explicit `folderId` takes precedence over the room's first folder. Without either, the
    // post is private, which also decides the form field for its text.
    publishPost: ({ room, folderId = firstFolder(actor, room), ...post }) =>
      publishPost(actor, createDraft(actor, { ...written(post, !folderId), folderId }).id),
    // The stored post decides whether it is private, since the changes don't say so.
    editPost: (id, changes) =>
      publishPost(actor, id, written(changes, isPrivate(editablePost(actor, id)))),
    deletePost: (id) => deletePost(actor, id),
    comment: (comment) => publishComment(actor, createCommentDraft(actor, comment).id),
    editComment: (id, body) => publishComment(actor, id, () => ({ body })),
    deleteComment: (id) => deleteComment(actor, id),
    chatId: (name) => chatNamed(actor, name).id,
    sendMessage: (roomId, content, uuid = randomUUID()) =>
      sendMessage(actor, { roomId, content, uuid }),
    editMessage: (id, content) => editMessage(actor, id, content),
    deleteMessage: (id) => deleteMessage(actor, id),
    // `void` drops the returned notice, as the interface promises no result.
    typeIn: (roomId) => void announceTyping(actor, roomId),
    createGroup: (name) => createGroup(actor, { type: 'local', name }),
  };
}

/**
 * Moves `text` into the form, under `body` for a private post and `text` for others. For example,
 * `{ text: 'Hi' }` becomes `{ form: { body: { value: 'Hi' } } }` when private. Other form fields
 * are kept. An empty string still replaces the text, while undefined leaves the form as it is.
 */
const written = <Content extends PostChanges>(
  { text, ...changes }: Written<Content>,
  isPrivatePost: boolean,
) => ({
  ...changes,
  ...(text !== undefined && {
    form: { ...changes.form, [isPrivatePost ? 'body' : 'text']: { value: text } },
  }),
});

/**
 * A name that is somebody's username means the direct message with them, so a group chat of the
 * same name can't be found this way. Only the actor's own rooms are searched.
 */
function chatNamed({ store, member }: Actor, name: string) {
  const other = findMemberByLogin(store, name);
  const chat = roomsOf(store, member).find((room) =>
    other ? room.type === 'directMessage' && isRoomMember(room, other) : room.name === name,
  );
  return found(chat, `Chat ${name}`);
}

/**
 * No room name gives undefined, which makes the post private, but a name that matches no room
 * throws.
 */
function firstFolder({ store }: Actor, roomName?: string): number | undefined {
  if (roomName === undefined) return undefined;
  const room = found(
    store.rooms.find(({ name }) => name === roomName),
    `Room ${roomName}`,
  );
  return store.folders.find(({ roomId }) => roomId === room.id)?.id;
}
