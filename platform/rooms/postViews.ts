import { isCompleted, isOver, statusOf, timesOf } from '../posts/status';
import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';

export const ALL_POSTS = 'all';

/** A list of a room's posts of one form type, across its folders. */
interface PostView {
  value: string;
  label: string;
  formType: string;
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

const VIEWS: PostView[] = [
  {
    value: 'allUpcomingEvents',
    label: 'room_list_upcoming_events',
    formType: 'event',
    chosenAs: 'upcomingEvents',
    includes: (_, post) => !isOver(post),
    order: soonestFirst,
  },
  {
    value: 'allPastEvents',
    label: 'room_list_past_events',
    formType: 'event',
    includes: (_, post) => isOver(post),
    order: (a, b) => soonestFirst(b, a),
  },
  {
    value: 'openTasks',
    label: 'room_list_open_tasks',
    formType: 'task',
    chosenAs: 'openTasksMine',
    includes: (store, post, reader) => !isCompleted(store, post, reader),
  },
  {
    value: 'completedTasks',
    label: 'room_list_completed_tasks',
    formType: 'task',
    includes: isCompleted,
  },
  {
    value: 'allOpenTickets',
    label: 'room_list_open_tickets',
    formType: 'help_desk',
    chosenAs: 'allOpen',
    includes: (store, post, reader) => !isClosed(store, post, reader),
  },
  {
    value: 'allClosedTickets',
    label: 'room_list_closed_tickets',
    formType: 'help_desk',
    includes: isClosed,
  },
];

export const viewsFor = (formTypes: Set<string | undefined>) =>
  VIEWS.filter(({ formType }) => formTypes.has(formType));

export const viewOf = (value?: string | null) => VIEWS.find((view) => view.value === value);
