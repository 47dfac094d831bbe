import { expect, test } from 'vitest';
import { DEFAULT_INITIAL_STATE, type TaskFilter, taskFilterString } from './taskFilter';

const searchValues = { job_title: 'tea picker' };

test.each<[Partial<TaskFilter>, string]>([
  [{ searchValues }, 'completeness=incomplete&sort=due_date_asc'],
  [{ taskToggleType: 'myTeamByTask' }, 'completeness=incomplete&sort=due_date_asc&only_my_team=1'],
  [
    {
      taskToggleType: 'createdByMe',
      status: 'all',
      priority: 'High',
      sort: 'recentDesc',
      onlyMyTeam: false,
      searchValue: 'R&D plan',
    },
    'priority=High&sort=creation_date_desc&q=R%26D+plan',
  ],
  [
    { taskToggleType: 'myTeamByMember', priority: 'Low', searchValues, searchValue: 'sales' },
    'type_of_member=both&completeness=all&sort=due_date_asc&debug=1&job_title=tea+picker&q=sales',
  ],
])('%j is sent as %s', (filter, expected) => {
  expect(taskFilterString({ ...DEFAULT_INITIAL_STATE, ...filter })).toBe(expected);
});
