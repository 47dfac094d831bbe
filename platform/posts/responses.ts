import type { Actor } from '../context';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { byDisplayName, nameContains } from '../store/members';
import type { Post } from '../store/posts';
import { namedIn } from './namedIn';
import { namedTo } from './participants';
import { readerIds } from './publishPost';
import { answerOf } from './status';

type Viewer = Pick<Actor, 'store' | 'member'>;

const NO_RESPONSE = 'No Response';

export const questionOf = ({ forms }: Store, { formId }: Post) =>
  forms.get(formId)?.fields.find(({ type }) => type === 'viewer_input');

/** Those whom the post names, else its readers. Disabled members can't answer. */
function askedIn(store: Store, post: Post): Member[] {
  const onlyEditable = questionOf(store, post)?.options.onlyEditable;
  const named = namedIn(store, post, String(onlyEditable || 'assigned_to'));
  const asked =
    onlyEditable || named.length ? named : store.members.pick(readerIds({ store }, post));
  return asked.filter(({ disabled }) => !disabled);
}

/** Those who are asked and all who have answered, by name, as far as the reader may know them. */
export function respondentsOf({ store, member: reader }: Viewer, post: Post): Member[] {
  const asked = askedIn(store, post).map(({ id }) => id);
  const ids = new Set([...asked, ...(store.answers.get(post.id)?.keys() ?? [])]);
  return namedTo(store, post, reader, [...ids]).sort(byDisplayName);
}

/** The member's answer, or the one that counts until they give one. */
export const standingAnswerOf = (store: Store, post: Post, member: Member) =>
  answerOf(store, post, member) ?? questionOf(store, post)?.options.defaultValue ?? 0;

export const responsesTo = (viewer: Viewer, post: Post) =>
  respondentsOf(viewer, post).map((user) => ({
    user,
    response: answerOf(viewer.store, post, user) ?? NO_RESPONSE,
    checkedIn: viewer.store.checkIns.has(post.id, user.id),
  }));

/** "completed" means any answer but the default, unless the question offers that very word. */
function hasCompleted(store: Store, post: Post, member: Member): boolean {
  const { values, defaultValue } = questionOf(store, post)?.options ?? {};
  const answer = standingAnswerOf(store, post, member);
  if (Array.isArray(values) && values.includes('completed')) return answer === 'completed';
  return answer !== (defaultValue ?? 0);
}

/** The responses that match a filter and a search text, with the totals. */
export function responseStats(viewer: Viewer, post: Post, filter: unknown, search: string) {
  const { store } = viewer;
  const all = responsesTo(viewer, post);
  const unanswered = all.filter(({ response }) => response === NO_RESPONSE);
  const matching = all.filter((row) => {
    if (filter === 'all') return true;
    if (filter === 'checked_in') return row.checkedIn;
    if (filter === 'no_response') return row.response === NO_RESPONSE;
    if (filter === 'completed') return hasCompleted(store, post, row.user);
    return standingAnswerOf(store, post, row.user) === filter;
  });
  return {
    // Clients cache by id, so a search must not overwrite the filter's full list.
    id: JSON.stringify([post.id, filter, ...(search ? [search] : [])]),
    users: matching.filter(({ user }) => nameContains(user, search)),
    counts: { all: all.length, noResponse: unanswered.length, requestedStatus: matching.length },
  };
}
