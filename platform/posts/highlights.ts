import type { Actor, Context } from '../context';
import { phrasesFor } from '../phrases';
import type { Post } from '../store/posts';
import { isRoomMember } from '../store/rooms';
import { assignedTo, visibleTasks } from '../tasks/taskLists';
import { stateFor } from '../tasks/taskState';
import { unfinishedCourses } from '../training/courses';
import { eventsIn } from './calendar';
import { isOver, statusOf } from './status';

/** The upcoming events that the member has yet to answer. A series stands for its next occurrence. */
function openInvitations({ store, member }: Actor) {
  const rooms = store.rooms.filter((room) => isRoomMember(room, member));
  const next = new Map<number, Post>();
  for (const { post } of eventsIn(store, rooms, member)) {
    const key = post.series?.id ?? post.id;
    if (!isOver(post) && !next.has(key)) next.set(key, post);
  }
  return [...next.values()].filter(
    (post) => post.authorId !== member.id && statusOf(store, post, member) === 'No response',
  );
}

const openTasks = (context: Context) =>
  assignedTo(context.store, visibleTasks(context), context.member.id).filter(
    (task) => stateFor(context.store, task, context.member.id) !== 'done',
  );

/** By kind: what is open for the member, and where to go on with it. */
const HIGHLIGHTS: Record<string, (context: Context) => { open: unknown[]; href: string }> = {
  trainings: (context) => ({ open: unfinishedCourses(context), href: '/mytraining' }),
  tasks: (context) => ({ open: openTasks(context), href: '/tasks' }),
  events: (context) => {
    const open = openInvitations(context);
    return { open, href: `/home/posts/${open[0]?.id}` };
  },
};

/** "1 open task", "2 open tasks": the client puts the number before the label. */
function labelOf(phrases: Record<string, string>, kind: string, value: number) {
  const [one, many = one] = (phrases[`highlight_${kind}`] ?? '').split('||||');
  return value === 1 ? one : many;
}

/** Counts of the member's open items, shown above the home feed. Zero counts are omitted. */
export function homefeedHighlights(context: Context) {
  const phrases = phrasesFor(context.store, context.member.language);
  return Object.fromEntries(
    Object.entries(HIGHLIGHTS).flatMap(([kind, find]) => {
      const { open, href } = find(context);
      const value = open.length;
      return value ? [[kind, { label: labelOf(phrases, kind, value), value, href }]] : [];
    }),
  );
}
