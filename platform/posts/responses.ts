import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';
import { readerIds } from './publishPost';
import { answerOf } from './status';

const NO_RESPONSE = 'No Response';

export const questionOf = ({ forms }: Store, { formId }: Post) =>
  forms.get(formId)?.fields.find(({ type }) => type === 'viewer_input');

/** The members in a mention field, directly or through a group. */
export function namedIn(store: Store, post: Post, fieldName: string): Member[] {
  const entries = String(post.form[fieldName]?.value ?? '').split(',');
  return store.members.filter(
    ({ id, groupIds }) =>
      entries.includes(`users-${id}`) ||
      groupIds.some((groupId) => entries.includes(`groups-${groupId}`)),
  );
}

/** Those asked (a task's assignees, else the post's readers) and all who answered, by name. */
export function respondentsOf(store: Store, post: Post): Member[] {
  const fieldName = String(questionOf(store, post)?.options.onlyEditable ?? 'assignees');
  const named = namedIn(store, post, fieldName).map(({ id }) => id);
  const asked = named.length ? named : readerIds({ store }, post);
  const ids = new Set([...asked, ...(store.answers.get(post.id)?.keys() ?? [])]);
  return store.members.pick([...ids]).sort((a, b) => a.displayName.localeCompare(b.displayName));
}

/** The member's answer, or the one that counts until they give one. */
export const standingAnswerOf = (store: Store, post: Post, member: Member) =>
  answerOf(store, post, member) ?? questionOf(store, post)?.options.defaultValue ?? 0;

export const responsesTo = (store: Store, post: Post) =>
  respondentsOf(store, post).map((user) => ({
    user,
    response: answerOf(store, post, user) ?? NO_RESPONSE,
    checkedIn: store.checkIns.has(post.id, user.id),
  }));

/** The responses that match a filter and a search text, with the totals. */
export function responseStats(store: Store, post: Post, filter: unknown, search: string) {
  const all = responsesTo(store, post);
  const unanswered = all.filter(({ response }) => response === NO_RESPONSE);
  const matching = all.filter((row) => {
    if (filter === 'all') return true;
    if (filter === 'checked_in') return row.checkedIn;
    if (filter === 'no_response') return row.response === NO_RESPONSE;
    return standingAnswerOf(store, post, row.user) === filter;
  });
  const wanted = search.trim().toLowerCase();
  return {
    // Clients cache by id, so a search must not overwrite the filter's full list.
    id: JSON.stringify([post.id, filter, ...(search ? [search] : [])]),
    users: matching.filter(({ user }) =>
      `${user.displayName} ${user.alias}`.toLowerCase().includes(wanted),
    ),
    counts: { all: all.length, noResponse: unanswered.length, requestedStatus: matching.length },
  };
}
