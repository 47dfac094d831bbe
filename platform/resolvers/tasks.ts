import { storedDay } from '../clock';
import type { Context } from '../context';
import type { NewTaskDashboardInput as Input } from '../generated/resolvers';
import { foundMember, requireAdministrator } from '../guards';
import { mailReport } from '../mail';
import { isUnder } from '../members/isUnder';
import { matchesProfile, profileFiltersIn } from '../members/matchesProfile';
import { pageOf } from '../paging';
import { phrasesFor } from '../phrases';
import { valueFor } from '../posts/fieldAccess';
import { plainTitle } from '../posts/plainTitle';
import { visibleRoom } from '../rooms/roomAccess';
import { foldersOf } from '../rooms/roomDetails';
import { fieldChoices } from '../store/forms';
import { nameContains } from '../store/members';
import type { Post } from '../store/posts';
import { assignedTo, matchingTasks, teamOf, visibleTasks } from '../tasks/taskLists';
import { assigneesOf, stateFor, stateOf } from '../tasks/taskState';
import type { Resolvers } from './types';

const filterOf = ({ filterString }: Input) => new URLSearchParams(filterString ?? '');

function tasksOf(context: Context, userId: number, input: Input) {
  const tasks = assignedTo(context.store, visibleTasks(context), userId);
  return matchingTasks(context, tasks, filterOf(input), userId);
}

const teamIdsOf = (context: Context) => new Set(teamOf(context).map(({ id }) => id));

/** Applies `only_my_team`, which narrows each task's progress rather than the list. */
function withTeamProgress(context: Context, tasks: Post[], input: Input) {
  const filter = filterOf(input);
  const countedIds = filter.get('only_my_team') === '1' ? teamIdsOf(context) : undefined;
  const listed = tasks.map((task) => ({ ...task, countedIds }));
  return matchingTasks(context, listed, filter);
}

const assigneeIn = (input: Input) => Number(filterOf(input).get('assigned_to')) || undefined;

/** Each list, filtered and sorted. */
const LISTS = {
  assignedToMe: (context, input) => tasksOf(context, context.member.id, input),
  assignedToUser: (context, input) => {
    const { id } = foundMember(context.store, input.userId ?? 0);
    if (!isUnder(context.store, id, context.member.id)) requireAdministrator(context);
    return tasksOf(context, id, input);
  },
  createdByMe: (context, input) => {
    const tasks = visibleTasks(context).filter(({ authorId }) => authorId === context.member.id);
    return withTeamProgress(context, tasks, input);
  },
  myTeam: (context, input) => {
    const team = teamIdsOf(context);
    const tasks = visibleTasks(context).filter((task) =>
      assigneesOf(context.store, task).some(({ id }) => team.has(id)),
    );
    return withTeamProgress(context, tasks, input);
  },
  room: (context, input): Post[] => {
    const { id } = visibleRoom(context, input.roomId ?? 0);
    const userId = assigneeIn(input);
    const tasks = userId
      ? LISTS.assignedToUser(context, { ...input, userId })
      : matchingTasks(context, visibleTasks(context), filterOf(input));
    return tasks.filter(({ roomId }) => roomId === id);
  },
} satisfies Record<string, (context: Context, input: Input) => Post[]>;

function taskPage(type: keyof typeof LISTS, context: Context, input: Input) {
  const { rows, cursor } = pageOf(LISTS[type](context, input), input);
  return { posts: rows, cursor };
}

/** Ignores the status filter: with the default one, nothing would ever count as completed. */
function roomProgress(context: Context, input: Input) {
  const { store } = context;
  const filter = filterOf(input);
  filter.delete('done');
  const tasks = LISTS.room(context, { ...input, filterString: String(filter) });
  const userId = assigneeIn(input);
  const completedTasks = tasks.filter(
    (task) => (userId ? stateFor(store, task, userId) : stateOf(store, task)) === 'done',
  ).length;
  const percent = Math.round((completedTasks / (tasks.length || 1)) * 100);
  return { completedTasks, totalTasks: tasks.length, percent };
}

function filterOptions(context: Context, roomId: number) {
  const { store, member } = context;
  const phrases = phrasesFor(store, member.language);
  const options = (labelIds: Record<string, string>) =>
    Object.entries(labelIds).map(([value, id]) => ({ value, label: phrases[id] }));
  const folders = foldersOf(store, visibleRoom(context, roomId))
    .map((folder) => ({ folder, form: store.forms.get(folder.formId) }))
    .filter(({ form }) => form?.type === 'task');
  const priorities = folders.flatMap(
    ({ form }) =>
      form?.fields.filter(({ name }) => name === 'priority').flatMap(fieldChoices) ?? [],
  );
  const all = options({ all: 'all' });
  return {
    statusOptions: options({
      all: 'all',
      'not started||in progress': 'task_status_open',
      'not started': 'task_status_not_started',
      'in progress': 'task_status_in_progress',
      done: 'task_status_done',
    }),
    priorityOptions: [
      ...all,
      ...new Map(priorities.map((priority) => [priority.value, priority])).values(),
    ],
    folderOptions: [
      ...all,
      ...folders.map(({ folder }) => ({ value: String(folder.id), label: folder.name })),
    ],
    sortOptions: options({
      'due_date:asc': 'task_order_due_first',
      'due_date:desc': 'task_order_due_last',
      'last_comment_timestamp_dt:desc': 'task_order_recent',
    }),
  };
}

/** Every other key of the member list's filter names a profile field. */
const LIST_KEYS = new Set(['type_of_member', 'completeness', 'sort', 'debug', 'q']);

export const tasks: Resolvers = {
  Query: {
    getTasksAssignedToMe: (_, { input }, context) => taskPage('assignedToMe', context, input),
    getTasksAssignedToUser: (_, { input }, context) => taskPage('assignedToUser', context, input),
    getTasksCreatedByMe: (_, { input }, context) => taskPage('createdByMe', context, input),
    getMyTeamTasks: (_, { input }, context) => taskPage('myTeam', context, input),

    getRoomTaskDashboard: (_, { input }, context) => ({
      ...taskPage('room', context, input),
      progress: roomProgress(context, input),
    }),

    getTaskDashboardInfo: (_, { roomId }, context) => filterOptions(context, roomId),

    getTaskDashboard: (_, { input }, context) => {
      const { posts, cursor } = taskPage(input.type, context, input);
      const rows = posts.map(({ id, title }) => ({ id, content: { title } }));
      return { taskDashboard: { posts: rows }, cursor };
    },

    getMyTeamUsers: (_, { input }, context) => {
      const { store } = context;
      const filter = filterOf(input);
      const profile = profileFiltersIn(
        Object.fromEntries([...filter].filter(([key]) => !LIST_KEYS.has(key))),
      );
      const team = teamOf(context).filter(
        (user) => nameContains(user, filter.get('q')) && matchesProfile(context, user, profile),
      );
      const { rows, cursor } = pageOf(team, input);
      const visible = visibleTasks(context);
      const users = rows.map((user) => {
        const own = assignedTo(store, visible, user.id);
        const completed = own.filter((task) => stateFor(store, task, user.id) === 'done').length;
        const task = { total: own.length, completed };
        return { ...user, typeSpecificProps: { listItemType: 'user', task } };
      });
      return { users, cursor };
    },

    getMyTeamXLS: (_, { email }, context) => {
      const { store, member } = context;
      const visible = visibleTasks(context);
      const rows = teamOf(context).flatMap(({ id, displayName }) =>
        assignedTo(store, visible, id).map((task) => [
          displayName,
          plainTitle(task),
          store.rooms.get(task.roomId ?? 0)?.name ?? '',
          storedDay(valueFor(store, task, member, 'due_date')),
          valueFor(store, task, member, 'priority') ?? '',
          stateFor(store, task, id),
        ]),
      );
      const head = ['Name', 'Task', 'Room', 'Due', 'Priority', 'Status'];
      return mailReport(context, email, 'Your team’s tasks', [head, ...rows]);
    },
  },
};
