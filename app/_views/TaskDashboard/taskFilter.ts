import type { ProfileFieldOption } from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';

export const TASK_VIEWS = [
  { id: 'assignedToMe', labelId: 'assigned_to_me' },
  { id: 'myTeamByMember', labelId: 'my_team_by_member' },
  { id: 'myTeamByTask', labelId: 'my_team_by_task' },
  { id: 'createdByMe', labelId: 'assigned_by_me' },
] as const;
export type TaskToggleType = (typeof TASK_VIEWS)[number]['id'];

export const StatusOptions = [
  { label: 'All', value: 'all' },
  { label: 'Incomplete', value: 'incomplete' },
  { label: 'Completed', value: 'completed' },
] as const;
type TaskStatusType = (typeof StatusOptions)[number]['value'];

export const PriorityOptions = [
  { label: 'All', value: 'all' },
  { label: 'High', value: 'High' },
  { label: 'Medium', value: 'Medium' },
  { label: 'Low', value: 'Low' },
];

export const SortOptions = [
  { label: 'Due date (earliest to latest)', value: 'dueDateAsc' },
  { label: 'Due date (latest to earliest)', value: 'dueDateDesc' },
  { label: 'Recent activity (earliest to latest)', value: 'recentAsc' },
  { label: 'Recent activity (latest to earliest)', value: 'recentDesc' },
] as const;
type TaskSortType = (typeof SortOptions)[number]['value'];

const SortTypeMap: Record<TaskSortType, string> = {
  dueDateAsc: 'due_date_asc',
  dueDateDesc: 'due_date_desc',
  recentAsc: 'creation_date_asc',
  recentDesc: 'creation_date_desc',
};

export interface TaskFilter {
  taskToggleType: TaskToggleType;
  status: TaskStatusType;
  priority: string;
  sort: TaskSortType;
  searchValue: string;
  selectedFields: ProfileFieldOption[];
  /** The search text of each selected profile field. */
  searchValues: Record<string, string>;
  onlyMyTeam: boolean;
}

export const DEFAULT_INITIAL_STATE: TaskFilter = {
  taskToggleType: 'assignedToMe',
  status: 'incomplete',
  priority: 'all',
  sort: 'dueDateAsc',
  searchValue: '',
  selectedFields: [],
  searchValues: {},
  onlyMyTeam: true,
};

export const showsTeamProgress = (view: TaskToggleType) =>
  view === 'myTeamByTask' || view === 'createdByMe';

const MEMBERS_FILTER = 'type_of_member=both&completeness=all&sort=due_date_asc&debug=1';
export const USER_TASKS_FILTER = 'completeness=all&sort=due_date_asc&offset=0&debug=1';

/** The parts of the filter that the selected view uses, as a URL query. */
export function taskFilterString(filter: TaskFilter): string {
  const { taskToggleType: view, status, priority, sort, searchValue } = filter;
  const query = new URLSearchParams(view === 'myTeamByMember' ? MEMBERS_FILTER : '');
  if (view === 'myTeamByMember') {
    for (const [field, text] of Object.entries(filter.searchValues)) query.append(field, text);
  } else {
    if (status !== 'all') query.append('completeness', status);
    if (priority !== 'all') query.append('priority', priority);
    query.append('sort', SortTypeMap[sort]);
  }
  if (showsTeamProgress(view) && filter.onlyMyTeam) query.append('only_my_team', '1');
  if (searchValue) query.append('q', searchValue);
  return query.toString();
}
