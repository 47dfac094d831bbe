import type { PhraseId } from 'app/_translate';
import type { ProfileFieldOption } from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';

export const TASK_VIEWS = [
  { id: 'assignedToMe', labelId: 'assigned_to_me' },
  { id: 'myTeamByMember', labelId: 'my_team_by_member' },
  { id: 'myTeamByTask', labelId: 'my_team_by_task' },
  { id: 'createdByMe', labelId: 'assigned_by_me' },
] as const;
export type TaskToggleType = (typeof TASK_VIEWS)[number]['id'];

export const StatusOptions = [
  { labelId: 'filter_all', value: 'all' },
  { labelId: 'status_incomplete', value: 'incomplete' },
  { labelId: 'status_completed', value: 'completed' },
] as const;
type TaskStatusType = (typeof StatusOptions)[number]['value'];

export const PriorityOptions: { labelId: PhraseId; value: string }[] = [
  { labelId: 'filter_all', value: 'all' },
  { labelId: 'priority_high', value: 'High' },
  { labelId: 'priority_medium', value: 'Medium' },
  { labelId: 'priority_low', value: 'Low' },
];

export const SortOptions = [
  { labelId: 'task_order_due_earliest', value: 'dueDateAsc' },
  { labelId: 'task_order_due_latest', value: 'dueDateDesc' },
  { labelId: 'task_order_activity_earliest', value: 'recentAsc' },
  { labelId: 'task_order_activity_latest', value: 'recentDesc' },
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
