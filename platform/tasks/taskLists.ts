/*
 * Narrows the posts a caller may see down to tasks, then filters and sorts them by the keys of a
 * query string. Assignees and progress come from `taskState.ts`, so a disabled assignee, or one
 * who may not see the post, does not count here either.
 */
import type { Context } from '../context';
import { isUnder } from '../members/isUnder';
import { lastActivityOf } from '../posts/comments';
import { valueFor } from '../posts/fieldAccess';
import { textOf } from '../posts/lists';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { byDisplayName } from '../store/members';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { assigneesOf, isTask, type ListedTask, stateFor, stateOf } from './taskState';

export const visibleTasks = ({ store, member }: Context) =>
  store.posts.filter(
    (post) => isTask(store, post) && isCurrent(post) && maySeePost(store, post, member),
  );

export const assignedTo = (store: Store, tasks: Post[], memberId: number) =>
  tasks.filter((task) => assigneesOf(store, task).some(({ id }) => id === memberId));

/** Everybody who reports to the caller, directly or not, by name. */
export const teamOf = ({ store, member }: Context): Member[] =>
  store.members
    .filter(({ id, disabled }) => !disabled && id !== member.id && isUnder(store, id, member.id))
    .sort(byDisplayName);

/**
 * A missing, zero or non-numeric date becomes undefined. A NaN would otherwise reach the
 * comparison in `orderOf` and leave only the ids to decide.
 */
const dueOf = (post: Post, { store, member }: Context) =>
  Number(valueFor(store, post, member, 'due_date')) || undefined;

const SORT_VALUES: Record<string, (post: Post, context: Context) => number | undefined> = {
  due_date: dueOf,
  creation_date: ({ createdTimestamp }) => createdTimestamp,
  last_comment_timestamp_dt: (post, { store }) => lastActivityOf(store, post),
};

/** Takes "due_date_asc" or "due_date:asc". Tasks without a value come last in both directions. */
function orderOf(context: Context, key: string) {
  // "due_date:desc" gives the field "due_date" and "desc". A key that does not match, such as an
  // empty one, gives neither, and so sorts by due date, ascending.
  const [, field = '', direction] = /^(.+)[_:](asc|desc)$/.exec(key) ?? [];
  const read = SORT_VALUES[field] ?? dueOf;
  const sign = direction === 'desc' ? -1 : 1;
  // The sign is applied twice to a missing value, so it stays at the positive maximum: descending,
  // a date of 50 ranks as -50 and no date as -1 * -MAX = MAX, still last.
  const rank = (post: Post) => sign * (read(post, context) ?? sign * Number.MAX_SAFE_INTEGER);
  return (a: Post, b: Post) => rank(a) - rank(b) || a.id - b.id;
}

/**
 * Filters and sorts by the keys of the task dashboard and of a room's page. With `memberId`, a
 * group task has that member's own state.
 */
export function matchingTasks(
  context: Context,
  tasks: ListedTask[],
  filter: URLSearchParams,
  memberId?: number,
): ListedTask[] {
  const { store, member } = context;
  const { completeness, done, priority, folder_id_i, q = '' } = Object.fromEntries(filter);
  const wanted = q.trim().toLowerCase();
  const priorityOf = (task: Post) => String(valueFor(store, task, member, 'priority'));
  const matches = (task: ListedTask) => {
    const state = memberId ? stateFor(store, task, memberId) : stateOf(store, task);
    // A done task fails only "incomplete" and an open one only "completed", so a missing
    // `completeness` lets both through. `done` may name several states, as in "not started||in
    // progress".
    return (
      completeness !== (state === 'done' ? 'incomplete' : 'completed') &&
      (!done || done.split('||').includes(state)) &&
      (!priority || priorityOf(task).toLowerCase() === priority.toLowerCase()) &&
      (!folder_id_i || task.folderId === Number(folder_id_i)) &&
      textOf(store, task, member).replaceAll('&amp;', '&').includes(wanted)
    );
  };
  const sort = filter.get('sort') ?? filter.get('adv_custom_sort') ?? '';
  // `filter` makes a new array, so sorting leaves the caller's list in its order.
  return tasks.filter(matches).sort(orderOf(context, sort));
}
