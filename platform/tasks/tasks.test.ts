/*
 * Exercises task lists, statuses and inbox entries on the demo data. Lists are requested through
 * GraphQL, while statuses and inbox entries are read straight from the store. Tests that need a
 * task of their own create one with `assign` from `setUp`, and some write answers or memberships
 * directly into the store to reach the state they check.
 */
import { expect, test } from 'vitest';
import { FORMS } from '../demo/forms';
import { idOf } from '../demo/rooms';
import { inProcess } from '../inProcess';
import { publishPost } from '../posts/publishPost';
import { statusOf } from '../posts/status';
import { entriesOf } from '../store/inbox';

const WORKING_GROUP = 19;
const JUN = idOf('jun');

function setUp() {
  const platform = inProcess();
  // Joins the assignees into one field value, in the form "users-1,users-2".
  const assigning = (...names: string[]) => ({
    form: { assigned_to: { value: names.map((name) => `users-${idOf(name)}`).join() } },
  });
  const folderId = platform.store.folders.find(
    ({ roomId, formId }) => roomId === WORKING_GROUP && formId === FORMS.task,
  )?.id;
  // Marisol is the author of these tasks, which is why the list of created tasks is later
  // requested as her.
  const assign = (...names: string[]) =>
    platform.colleague('marisol').publishPost({ folderId, title: 'Dig', ...assigning(...names) });
  // `root` is the query field to call, and `more` adds selections beside `posts`, such as the
  // room's progress.
  const list = (username: string, root: string, input: object, more = '') =>
    platform.request(
      username,
      `query L($input: NewTaskDashboardInput!) {
        ${root}(input: $input) { posts { content { title } typeSpecificProps } ${more} } }`,
      { input },
    );
  return { ...platform, assigning, assign, list };
}

// The last pair is completed and total tasks. The totals ignore the `done` filter but follow the
// others: the second case lists three done tasks, yet counts 3 of 7. In the last case "%26"
// decodes to "&", which matches only because the search turns "&amp;" in the text back into "&".
test.each([
  [`assigned_to=${JUN}&done=not+started||in+progress`, ['Cut'], [1, 2]],
  ['done=done&adv_custom_sort=due_date:desc', ['Ask', 'Measure', 'Get'], [3, 7]],
  ['priority=High&adv_custom_sort=due_date:asc', ['Get', 'Cut', 'Sign'], [1, 3]],
  ['q=gutters+%26+down', ['Order'], [0, 1]],
])('a room’s chores filtered by %s', async (filter, firstWords, [completedTasks, totalTasks]) => {
  const { list, store } = setUp();
  const chores = store.folders.find(({ name }) => name === 'Chores');
  const input = { roomId: WORKING_GROUP, filterString: `${filter}&folder_id_i=${chores?.id}` };
  const totals = 'progress { completedTasks totalTasks }';
  const { posts, progress } = await list('jun', 'getRoomTaskDashboard', input, totals);
  const titles: { content: { title: string } }[] = posts;
  expect(titles.map(({ content }) => content.title.split(' ')[0])).toEqual(firstWords);
  expect(progress).toEqual({ completedTasks, totalTasks });
});

test('a group task is complete for those who are counted', async () => {
  const { list, store, assign } = setUp();
  // Only one of the two assignees has answered, so the task as a whole is in progress.
  store.answers.set(assign('jun', 'wulandari').id, new Map([[idOf('wulandari'), 'Completed']]));
  const progressIn = async (username: string, root: string, filter: string) => {
    const { posts } = await list(username, root, { filterString: `q=dig&${filter}` });
    // Gives undefined when the filter leaves no task, which is how the expectations below tell
    // that it was left out.
    return posts[0] && JSON.parse(posts[0].typeSpecificProps).progress;
  };
  const [open, done] = ['completeness=incomplete', 'completeness=completed'];
  const half = { assigned: 2, completed: 1 };
  expect(await progressIn('jun', 'getTasksAssignedToMe', open)).toEqual(half);
  // Her own answer is what counts in her list, so the task is already done for her although Jun's
  // part is open.
  expect(await progressIn('wulandari', 'getTasksAssignedToMe', open)).toBeUndefined();
  expect(await progressIn('marisol', 'getTasksCreatedByMe', done)).toBeUndefined();
  expect(await progressIn('niall', 'getMyTeamTasks', open)).toEqual(half);
  // With `only_my_team`, Wulandari is the only assignee counted, so 1 of 1 is complete and the
  // task passes the filter that it fails when both count.
  expect(await progressIn('niall', 'getMyTeamTasks', `${done}&only_my_team=1`)).toEqual({
    assigned: 1,
    completed: 1,
  });
});

test('assignees read their own status of a group task, everybody else how far it has got', () => {
  const { store, actor, assign } = setUp();
  const task = assign('jun', 'wulandari');
  const statuses = () =>
    ['jun', 'wulandari', 'lucia'].map((name) => statusOf(store, task, actor(name).member));
  // The store keeps this same map, so the answer added further down shows up without setting it
  // again.
  const answers = new Map([[idOf('wulandari'), 'Completed']]);
  store.answers.set(task.id, answers);
  // Lucia is not an assignee and so reads the state of the whole group: one of two answers makes
  // it "In progress".
  expect(statuses()).toEqual(['Not started', 'Completed', 'In progress']);
  answers.set(JUN, 'Completed');
  expect(statuses()).toEqual(['Completed', 'Completed', 'Completed']);
});

test('a member’s tasks are for those above them, and only from rooms that those may see', async () => {
  const { list, store } = setUp();
  const count = async (username: string) =>
    (await list(username, 'getTasksAssignedToUser', { userId: JUN })).posts.length;
  await expect(count('greta')).rejects.toThrow('nur Administratoren');
  const before = await count('kwabena');
  // Joining the room is the only change between the two counts, so the additional tasks must come
  // from there.
  store.rooms.get(WORKING_GROUP)?.memberIds.add(idOf('kwabena'));
  expect(await count('kwabena')).toBeGreaterThan(before);
});

test('assignees are told once that a task is theirs, and later of its edits', () => {
  const { store, actor, assign, assigning } = setUp();
  const { id } = assign('jun');
  const kindFor = (name: string) =>
    entriesOf(store, idOf(name)).find((entry) => entry.id === id)?.kind;
  expect([kindFor('jun'), kindFor('lucia')]).toEqual(['task_assigned', undefined]);
  // Passing the id edits the existing post. Jun was assigned before and now gets an entry for the
  // edit, while Lucia, who is new to the task, gets the assignment.
  publishPost(actor('marisol'), id, assigning('jun', 'lucia'));
  expect([kindFor('jun'), kindFor('lucia')]).toEqual(['following_post', 'task_assigned']);
});
