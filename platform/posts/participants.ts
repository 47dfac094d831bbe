import type { Store } from '../store';
import type { Member } from '../store/members';
import { maySeePost, type Post } from '../store/posts';
import { mayEnterRoom } from '../store/rooms';

/**
 * Whether the reader may know that somebody has answered, opened or liked a post. Whoever can't read
 * it since it left their room is named only to those who may enter that room.
 */
export const isNamedTo = (store: Store, post: Post, reader: Member, participant: Member) =>
  store.rooms
    .pick([...post.formerRoomIds])
    .every((room) => !room.memberIds.has(participant.id) || mayEnterRoom(room, reader)) ||
  maySeePost(store, post, participant);

export const namedTo = (store: Store, post: Post, reader: Member, participantIds: number[]) =>
  store.members
    .pick(participantIds)
    .filter((participant) => isNamedTo(store, post, reader, participant));

export const likersOf = (store: Store, post: Post, reader: Member) =>
  namedTo(
    store,
    post,
    reader,
    store.likes.of(post.id).map(([id]) => id),
  );
