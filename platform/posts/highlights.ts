import type { Actor, Context } from '../context';
import { phrasesFor } from '../phrases';
import { isRoomMember } from '../store/rooms';
import { assignedTo, visibleTasks } from '../tasks/taskLists';
import { stateFor } from '../tasks/taskState';
import { unfinishedCourses } from '../training/courses';
import { eventsIn } from './calendar';
import { isOver, statusOf } from './status';

/** The upcoming events that the member has yet to answer. A series stands for its next occurrence. */
function openInvitations({ store, member }: Actor) {
  const rooms = store.rooms.filter((room) => isRoomMember(room, member));
  const upcoming = eventsIn(store, rooms, member).filter(({ post }) => !isOver(post));
  const latestFirst = upcoming.map(({ post }) => [post.series?.id ?? post.id, post] as const);
  const next = new Map(latestFirst.reverse());
  return [...next.values()].filter(
    (post) => post.authorId !== member.id && statusOf(store, post, member) === 'No response',
  );
}

const openTasks = (context: Context) =>
  assignedTo(context.store, visibleTasks(context), context.member.id).filter(
    (task) => stateFor(context.store, task, context.member.id) !== 'done',
  );

/** By kind: a page, and what is open on it for the member. */
const HIGHLIGHTS: Record<string, [href: string, open: (context: Context) => unknown[]]> = {
  trainings: ['/mytraining', unfinishedCourses],
  tasks: ['/tasks', openTasks],
  events: ['/calendar', openInvitations],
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
    Object.entries(HIGHLIGHTS).flatMap(([kind, [href, open]]) => {
      const value = open(context).length;
      return value ? [[kind, { label: labelOf(phrases, kind, value), value, href }]] : [];
    }),
  );
}
