import { TaskListItem } from 'app/_components/SharedDashboardComponents/TaskListItem/TaskListItem';
import { Translate } from 'app/_translate';
import { PagedRows } from 'app/_views/Dashboards/PagedRows';
import { UserProgressListItem } from 'app/_views/ListViews/ListItems/Training/UserProgressListItem';
import type { TeamMember } from 'app/vantor/hooks/dashboards/query/Task';
import { useTasksAssignedToUser } from 'app/vantor/hooks/dashboards/query/useTaskLists';
import { useCallback, useState } from 'react';
import { USER_TASKS_FILTER } from './taskFilter';

/** A team member's progress. Their tasks are loaded each time the footer opens. */
export function MemberRow({ user }: { user: TeamMember }) {
  const [toggles, setToggles] = useState(0);
  // Unchanged by closing, so that the rows stay while the footer folds.
  const openings = Math.ceil(toggles / 2);
  const Component = useCallback(
    () => openings > 0 && <UserTasks userId={user.id} />,
    [openings, user.id],
  );
  return (
    <UserProgressListItem
      user={user}
      progress={{ ...user.typeSpecificProps?.task, labelId: 'smart_tasks_completed' }}
      showFooter
      footer={{
        showLabel: <Translate id="show_tasks" />,
        hideLabel: <Translate id="hide_tasks" />,
        onClick: () => setToggles(toggles + 1),
        Component,
      }}
    />
  );
}

function UserTasks({ userId }: { userId: number }) {
  const tasks = useTasksAssignedToUser({ userId, filterString: USER_TASKS_FILTER });
  return (
    <div style={{ padding: '0.5rem 0.5rem 0' }}>
      <PagedRows rows={tasks.data} pager={tasks} loadMoreId="load_more_tasks">
        {(task) => <TaskListItem {...task} />}
      </PagedRows>
    </div>
  );
}
