import { DAY, HOUR, secondsNow } from '../clock';
import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';
import {
  assigneesOf,
  hasSharedState,
  isTask,
  progressOf,
  stateFor,
  stateOf,
} from '../tasks/taskState';
import { valueFor } from './fieldAccess';
import { dayOf, type EventTimes } from './occurrences';

export const typeOf = ({ forms }: Store, { formId }: Post) => forms.get(formId)?.type ?? '';

export const answerOf = ({ answers }: Store, post: Post, member: Member) =>
  answers.get(post.id)?.get(member.id);

export const ATTENDING = 'Attending';

export const attendeeIdsOf = ({ answers }: Store, post: Post) =>
  [...(answers.get(post.id) ?? [])].flatMap(([id, answer]) => (answer === ATTENDING ? id : []));

/** How many members will come to an event. */
export const attendeesOf = (store: Store, post: Post) => attendeeIdsOf(store, post).length;

const fieldOf = (post: Post, name: string) => post.form[name]?.value;

export const CLOSED = 'Closed';

export const ticketStatusOf = (post: Post) =>
  String(fieldOf(post, 'ticket_status') || 'In progress');

/** When an event takes place; undefined for other posts. To show it, use `timesShownTo`. */
export const timesOf = (post: Post) => fieldOf(post, 'event_datetime') as EventTimes | undefined;

export const timesShownTo = (store: Store, post: Post, reader: Member) =>
  valueFor(store, post, reader, 'event_datetime') as EventTimes | undefined;

/** An all-day event stores the midnight at which its last day begins. */
export const endOf = ({ start_datetime, end_datetime, allDayChecked }: EventTimes) =>
  (end_datetime ?? start_datetime) + (allDayChecked ? DAY : 0);

export function isOver(post: Post): boolean {
  const times = timesOf(post);
  return !!times && endOf(times) < secondsNow();
}

/** Whether an event is over for all its readers. A day lasts longest at UTC-12. */
export function isOverEverywhere(post: Post): boolean {
  const times = timesOf(post);
  if (!times?.allDayChecked) return isOver(post);
  const lastDay = Date.parse(dayOf(times.end_datetime ?? times.start_datetime, times)) / 1000;
  return lastDay + DAY + 12 * HOUR < secondsNow();
}

const TASK_STATUS = {
  'not started': 'Not started',
  'in progress': 'In progress',
  done: 'Completed',
};

/** The reader's own status for a task, event, policy and so on. */
export function statusOf(store: Store, post: Post, reader: Member): string | undefined {
  if (post.status === 'pending') return 'Pending approval';
  const answer = answerOf(store, post, reader);
  switch (typeOf(store, post)) {
    case 'task': {
      const assignees = assigneesOf(store, post);
      // Whoever has no part in it reads how far the others have got.
      const hasOwn = assignees.length ? assignees.includes(reader) : !!answer;
      if (hasSharedState(store, post) || !hasOwn) return TASK_STATUS[stateOf(store, post)];
      return !answer || answer === 'Not Started' ? 'Not started' : String(answer);
    }
    case 'event':
      return isOver(post) ? 'Past event' : String(answer ?? 'No response');
    case 'policy':
      return answer ? 'Accepted' : 'Unacknowledged';
    case 'training':
      return answer ? 'Completed' : 'Incomplete';
    case 'help_desk':
      return ticketStatusOf(post);
    default:
      return undefined;
  }
}

/** Whether the reader has completed the post, which satisfies it as a prerequisite. */
export function isCompleted(store: Store, post: Post, reader: Member): boolean {
  const answer = answerOf(store, post, reader);
  if (typeOf(store, post) === 'event') return answer === ATTENDING && isOver(post);
  if (isTask(store, post) && hasSharedState(store, post))
    return stateFor(store, post, reader.id) === 'done';
  return answer === 1 || answer === 'Completed';
}

/** What rows and dashboards show beside the title, by the post's type. */
export function typeSpecificProps(store: Store, post: Post, reader: Member) {
  return {
    status: statusOf(store, post, reader),
    dueDate: valueFor(store, post, reader, 'due_date'),
    datetime: timesShownTo(store, post, reader),
    progress: isTask(store, post) ? progressOf(store, post) : undefined,
  };
}
