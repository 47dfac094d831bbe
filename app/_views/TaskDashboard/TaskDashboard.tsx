import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Section } from 'app/_components/SharedDashboardComponents/Section';
import { TaskListItem } from 'app/_components/SharedDashboardComponents/TaskListItem/TaskListItem';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { DashboardScreen } from 'app/_views/Dashboards/DashboardScreen';
import { PagedRows } from 'app/_views/Dashboards/PagedRows';
import { UserProgressListItem } from 'app/_views/ListViews/ListItems/Training/UserProgressListItem';
import type { Task, TeamMember } from 'app/vantor/hooks/dashboards/query/Task';
import { useTasksAssignedToUser } from 'app/vantor/hooks/dashboards/query/useTaskLists';
import { useCallback, useState } from 'react';
import { Filters } from './Filters';
import { useTaskDashboardContext, withTaskDashboardContextProvider } from './TaskDashboardContext';
import { TASK_VIEWS, USER_TASKS_FILTER } from './taskFilter';

/** The member's tasks and their team's, across all rooms. */
function TaskDashboard() {
  return (
    <DashboardScreen type={DashboardPageType.tasks} titleId="tasks">
      <TaskTypeToggle />
      <Filters />
      <Tasks />
    </DashboardScreen>
  );
}

function TaskTypeToggle() {
  const { set } = useTaskDashboardContext();
  const toggles = TASK_VIEWS.map(({ id, labelId }) => ({
    id,
    label: <Translate id={labelId} />,
    onClick: () => set.taskToggleType(id),
  }));
  return (
    <Section hideMarginBottom>
      <ToggleContentView toggles={toggles} />
    </Section>
  );
}

type Row = Task | TeamMember;

const isMember = (row: Row): row is TeamMember => 'displayName' in row;

function Tasks() {
  const { filter, list } = useTaskDashboardContext();
  const loadMoreId =
    filter.taskToggleType === 'myTeamByMember' ? 'load_more_members' : 'load_more_tasks';
  return (
    <Section>
      <PagedRows<Row> rows={list.data} pager={list} loadMoreId={loadMoreId}>
        {(row) =>
          isMember(row) ? (
            <MemberRow user={row} />
          ) : (
            <TaskListItem {...row} onClose={list.refetch} />
          )
        }
      </PagedRows>
    </Section>
  );
}

/** A team member's progress. Their tasks are loaded each time the footer opens. */
function MemberRow({ user }: { user: TeamMember }) {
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
        {(task) => <TaskListItem {...task} onClose={tasks.refetch} />}
      </PagedRows>
    </div>
  );
}

export default withTaskDashboardContextProvider(TaskDashboard);
