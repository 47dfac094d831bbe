import type { Actor } from './context';
import type { Engine } from './engine';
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
import type { Comment } from './store/comments';
import { findMemberByLogin } from './store/members';
import { isPrivate, type Post } from './store/posts';

type Written<Content> = Omit<Content, 'form'> & {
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
}

export function actorNamed({ store, events }: Engine, username: string): Actor {
  const member = found(findMemberByLogin(store, username), 'Member');
  return { store, member, publish: (topic, payload) => events.publish(topic, payload) };
}

export function colleagueOf(engine: Engine, username: string): Colleague {
  const actor = actorNamed(engine, username);
  return {
    publishPost: ({ room, folderId = firstFolder(actor, room), ...post }) =>
      publishPost(actor, createDraft(actor, { ...written(post, !folderId), folderId }).id),
    editPost: (id, changes) =>
      publishPost(actor, id, written(changes, isPrivate(editablePost(actor, id)))),
    deletePost: (id) => deletePost(actor, id),
    comment: (comment) => publishComment(actor, createCommentDraft(actor, comment).id),
    editComment: (id, body) => publishComment(actor, id, () => ({ body })),
    deleteComment: (id) => deleteComment(actor, id),
  };
}

const written = <Content extends PostChanges>(
  { text, ...changes }: Written<Content>,
  isPrivatePost: boolean,
) => ({
  ...changes,
  ...(text !== undefined && { form: { [isPrivatePost ? 'body' : 'text']: { value: text } } }),
});

function firstFolder({ store }: Actor, roomName?: string): number | undefined {
  if (roomName === undefined) return undefined;
  const room = found(
    store.rooms.find(({ name }) => name === roomName),
    `Room ${roomName}`,
  );
  return store.folders.find(({ roomId }) => roomId === room.id)?.id;
}
