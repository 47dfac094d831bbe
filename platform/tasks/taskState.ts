import { namedIn } from '../posts/namedIn';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { maySeePost, type Post } from '../store/posts';

export type TaskState = 'not started' | 'in progress' | 'done';

/** A task in a list that counts only some of its assignees. */
export type ListedTask = Post & { countedIds?: ReadonlySet<number> };

/** Both the values of the `done` field and a group task's answers, in lower case. */
const STATES: Record<string, TaskState> = {
  'in progress': 'in progress',
  done: 'done',
  completed: 'done',
};

const stateNamed = (value: unknown) => STATES[String(value).toLowerCase()] ?? 'not started';

export const isTask = ({ forms }: Store, { formId }: Post) => forms.get(formId)?.type === 'task';

/** A form with a `done` field gives a task one status. In a group task each assignee has their own. */
export const hasSharedState = ({ forms }: Store, { formId }: Post) =>
  !!forms.get(formId)?.fields.some(({ name }) => name === 'done');

/** Those who are named and able to work on the task. */
export const assigneesOf = (store: Store, post: Post): Member[] =>
  isTask(store, post)
    ? namedIn(store, post, 'assigned_to').filter(
        (member) => !member.disabled && maySeePost(store, post, member),
      )
    : [];

export const stateFor = (store: Store, post: Post, memberId: number): TaskState =>
  stateNamed(
    hasSharedState(store, post) ? post.form.done?.value : store.answers.get(post.id)?.get(memberId),
  );

const countedIn = (store: Store, task: ListedTask) =>
  assigneesOf(store, task)
    .map(({ id }) => id)
    .filter((id) => task.countedIds?.has(id) ?? true);

export function progressOf(store: Store, task: ListedTask) {
  const states = countedIn(store, task).map((id) => stateFor(store, task, id));
  return { assigned: states.length, completed: states.filter((state) => state === 'done').length };
}

/** Judged by the counted assignees; without any, by all assignees, else by whoever has answered. */
export function stateOf(store: Store, task: ListedTask): TaskState {
  if (hasSharedState(store, task)) return stateNamed(task.form.done?.value);
  const circles = [
    countedIn(store, task),
    assigneesOf(store, task).map(({ id }) => id),
    [...(store.answers.get(task.id)?.keys() ?? [])],
  ];
  const states = (circles.find((ids) => ids.length) ?? []).map((id) => stateFor(store, task, id));
  if (states.every((state) => state === 'not started')) return 'not started';
  return states.every((state) => state === 'done') ? 'done' : 'in progress';
}
