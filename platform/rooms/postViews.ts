import { isOver, statusOf, timesOf } from '../posts/status';
import type { Store } from '../store';
import { EVENT_TYPES } from '../store/forms';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';

export const ALL_POSTS = 'all';

/** A list of a room's posts of one kind, across its folders. */
interface PostView {
  value: string;
  label: string;
  formTypes: string[];
  /** The name under which owners make it the room's default list. */
  chosenAs?: string;
  includes(store: Store, post: Post, reader: Member): boolean;
  /** Replaces the room's own order. */
  order?(a: Post, b: Post): number;
}

const startOf = (post: Post) => timesOf(post)?.start_datetime ?? 0;
const soonestFirst = (a: Post, b: Post) => startOf(a) - startOf(b) || a.id - b.id;
const isClosed = (store: Store, post: Post, reader: Member) =>
  statusOf(store, post, reader) === 'Closed';
/** As the row says. */
const isDone = (store: Store, post: Post, reader: Member) =>
  statusOf(store, post, reader) === 'Completed';

const VIEWS: PostView[] = [
  {
    value: 'allUpcomingEvents',
    label: 'room_list_upcoming_events',
    formTypes: EVENT_TYPES,
    chosenAs: 'upcomingEvents',
    includes: (_, post) => !isOver(post),
    order: soonestFirst,
  },
  {
    value: 'allPastEvents',
    label: 'room_list_past_events',
    formTypes: EVENT_TYPES,
    includes: (_, post) => isOver(post),
    order: (a, b) => soonestFirst(b, a),
  },
  {
    value: 'openTasks',
    label: 'room_list_open_tasks',
    formTypes: ['task'],
    chosenAs: 'openTasksMine',
    includes: (store, post, reader) => !isDone(store, post, reader),
  },
  {
    value: 'completedTasks',
    label: 'room_list_completed_tasks',
    formTypes: ['task'],
    includes: isDone,
  },
  {
    value: 'allOpenTickets',
    label: 'room_list_open_tickets',
    formTypes: ['help_desk'],
    chosenAs: 'allOpen',
    includes: (store, post, reader) => !isClosed(store, post, reader),
  },
  {
    value: 'allClosedTickets',
    label: 'room_list_closed_tickets',
    formTypes: ['help_desk'],
    includes: isClosed,
  },
];

export const viewsFor = (available: Set<string | undefined>) =>
  VIEWS.filter(({ formTypes }) => formTypes.some((type) => available.has(type)));

export const viewOf = (value?: string | null) => VIEWS.find((view) => view.value === value);
