import { DAY, secondsNow } from '../clock';
import type { Actor } from '../context';
import type { Post } from '../store/posts';
import { valueFor } from './fieldAccess';
import { formValuesFor } from './formValues';
import { namedIn } from './namedIn';
import { CLOSED, ticketStatusOf } from './status';

const FIELD_PARAM = 'field.';

export const isClosed = (post: Post) => ticketStatusOf(post) === CLOSED;

/** Records when a ticket was closed. Reopening it clears the time. */
export function trackClosing(post: Post): void {
  post.closedTimestamp = isClosed(post) ? (post.closedTimestamp ?? secondsNow()) : undefined;
}

/** The query parameter that narrows a ticket list to one value of a field. */
export const fieldParam = (name: string) => `${FIELD_PARAM}${name}`;

/** Nobody, for whom the form hides the field from. */
export const ticketAssignees = ({ store, member }: Actor, post: Post) =>
  valueFor(store, post, member, 'assignees') ? namedIn(store, post, 'assignees') : [];

function fieldValueOf({ store, member }: Actor, post: Post, name: string) {
  if (name === 'ticket_status') return ticketStatusOf(post);
  return formValuesFor(store, post, member)[name]?.value;
}

/** Whether a post passes a list's query. The dashboard counts with it too, so the two agree. */
export function matchesTicketQuery(actor: Actor, post: Post, query: Record<string, string>) {
  return Object.entries(query).every(([key, value]) => {
    if (key === 'days_back') {
      return !Number(value) || post.createdTimestamp >= secondsNow() - Number(value) * DAY;
    }
    if (key === 'category') return post.folderId === Number(value);
    if (key === 'assignee') {
      return ticketAssignees(actor, post).some(({ id }) => id === Number(value));
    }
    if (!key.startsWith(FIELD_PARAM)) return true;
    return fieldValueOf(actor, post, key.slice(FIELD_PARAM.length)) === value;
  });
}
