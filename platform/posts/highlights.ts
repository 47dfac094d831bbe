import type { Context } from '../context';
import { phrasesFor } from '../phrases';
import { isCurrent } from '../store/posts';
import { isRoomMember } from '../store/rooms';
import { assigneesOf, hasSharedState } from '../tasks/taskState';
import { statusOf, typeOf } from './status';

interface Highlight {
  href: string;
  /** The type and status of the posts that are counted. */
  type: string;
  status: string;
}

const HIGHLIGHTS: Record<string, Highlight> = {
  trainings: { href: '/mytraining', type: 'training', status: 'Incomplete' },
  tasks: { href: '/tasks', type: 'task', status: 'In progress' },
  events: { href: '/calendar', type: 'event', status: 'No response' },
};

/** "1 task in progress", "2 tasks in progress": the client puts the number before the label. */
function labelOf(phrases: Record<string, string>, kind: string, value: number) {
  const [one, many = one] = (phrases[`highlight_${kind}`] ?? '').split('||||');
  return value === 1 ? one : many;
}

/** Counts of the member's open items, shown above the home feed. Zero counts are omitted. */
export function homefeedHighlights({ store, member }: Context) {
  const counts = new Map<string, number>();
  for (const post of store.posts.all()) {
    const room = post.roomId === null ? undefined : store.rooms.get(post.roomId);
    if (!room || !isRoomMember(room, member) || !isCurrent(post)) continue;
    const isShared = typeOf(store, post) === 'task' && hasSharedState(store, post);
    if (isShared && !assigneesOf(store, post).includes(member)) continue;
    const key = `${typeOf(store, post)} ${statusOf(store, post, member)}`;
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const phrases = phrasesFor(store, member.language);
  return Object.fromEntries(
    Object.entries(HIGHLIGHTS).flatMap(([kind, { href, type, status }]) => {
      const value = counts.get(`${type} ${status}`);
      return value ? [[kind, { label: labelOf(phrases, kind, value), value, href }]] : [];
    }),
  );
}
