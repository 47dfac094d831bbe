import { randomUUID } from 'node:crypto';
import type { Context } from '../context';
import { csvOf } from '../csv';
import { valueFor } from '../posts/fieldAccess';
import { isNamedTo } from '../posts/participants';
import { isOver, timesShownTo, typeOf } from '../posts/status';
import { storeFile } from '../store/files';
import { joinedEmails, type Member } from '../store/members';
import { maySeePost } from '../store/posts';
import { isChat, type Room } from '../store/rooms';
import { completedCourses, sharedRooms } from './roomLists';

/** Exports the room's current members as CSV and returns the file's unguessable URL. */
export function roomMembersCSV({ store, member: viewer }: Context, room: Room): string {
  const members = store.members.pick([...room.memberIds]);
  const rows = members.map((member) => [
    member.id,
    member.displayName,
    member.username,
    joinedEmails(viewer, member),
    room.ownerIds.has(member.id) ? 'Owner' : 'Member',
  ]);
  const csv = csvOf([['Id', 'Name', 'Username', 'Email', 'Role'], ...rows]);
  return storeFile(store, `exports/${randomUUID()}.csv`, `\uFEFF${csv}`, 'text/csv; charset=utf-8');
}

/** A member's rooms, events and courses, limited to those the caller may see. */
export function profileReport(context: Context, other: Member) {
  const { store, member } = context;
  const rooms = sharedRooms(context, other).filter((room) => !isChat(room));
  const named = ({ id, name }: Room) => ({ loop_id: id, name });
  const attended = store.posts.filter(
    (post) =>
      typeOf(store, post) === 'event' &&
      store.answers.get(post.id)?.get(other.id) === 'Attending' &&
      isOver(post) &&
      maySeePost(store, post, member) &&
      isNamedTo(store, post, member, other),
  );
  return {
    sharedRooms: rooms.map(named),
    attendedEvents: attended.map((post) => ({
      title: post.title,
      start_datetime: timesShownTo(store, post, member)?.start_datetime,
      post_id: post.id,
      loop_id: post.roomId,
      loop_name: store.rooms.get(post.roomId ?? 0)?.name,
      alt_post_id: valueFor(store, post, member, 'alt_post_id') ?? null,
    })),
    completedCourses: completedCourses(store, rooms, other).map(named),
  };
}
