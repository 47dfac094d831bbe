import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { LoadFailure } from 'app/_components/LoadFailure';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { KeywordInput } from 'app/_components/SharedDashboardComponents/KeywordInput';
import { TaskListItem } from 'app/_components/SharedDashboardComponents/TaskListItem/TaskListItem';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate, useTranslate } from 'app/_translate';
import { useWordedOptions } from 'app/_translate/useValueText';
import { FilterSelect, FilterSelects } from 'app/_views/Dashboards/FilterSelect';
import { PagedRows } from 'app/_views/Dashboards/PagedRows';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { Spinner } from 'lib/components/Spinner';
import { Base } from '../Base';
import { NoContent } from '../shared/NoContent';
import { Section, StyledLabel } from '../shared/Section';
import {
  useRoomTaskDashboardContext,
  withRoomTaskDashboardContextProvider,
} from './RoomTaskDashboardContext';

/** A room's tasks; at first, the member's own open ones. */
function RoomTaskDashboard() {
  const { roomBanner } = useRoomPostListContext();
  const { tasks, set } = useRoomTaskDashboardContext();
  const title = useTranslate({ id: 'tasks' });
  return (
    <Base type={DashboardPageType.tasks} label={title} bannerIcon={roomBanner} variant="large">
      <title>{title}</title>
      <TaskTypeToggle />
      <Progress />
      <Section hideMarginBottom>
        <StyledLabel label={title} />
        <KeywordInput placeholderId="find_tasks_in_this_list" onChange={set.searchValue} />
        <Filters />
      </Section>
      <Section>
        <PagedRows rows={tasks.data} pager={tasks} loadMoreId="load_more_tasks">
          {(task) => <TaskListItem {...task} onClose={tasks.refetch} />}
        </PagedRows>
      </Section>
    </Base>
  );
}

function TaskTypeToggle() {
  const { set } = useRoomTaskDashboardContext();
  const toggles = [
    {
      id: 'mine',
      label: <Translate id="loop_info_mine" />,
      onClick: () => set.taskToggleType('mine'),
    },
    { id: 'all', label: <Translate id="all" />, onClick: () => set.taskToggleType('all') },
  ];
  return (
    <Section hideMarginBottom>
      <ToggleContentView toggles={toggles} />
    </Section>
  );
}

/** Empty while loading and after a failure, but as tall, so that the filters stay in place. */
function Progress() {
  const { progress } = useRoomTaskDashboardContext().tasks;
  return (
    <div style={{ height: '4.5rem' }}>
      {progress?.totalTasks === 0 && <NoContent language="no_content_task_dashboard" />}
      {progress && progress.totalTasks > 0 && (
        <Section>
          <ProgressBar
            completed={progress.completedTasks}
            total={progress.totalTasks}
            labelId="smart_tasks_completed"
            padded
          />
        </Section>
      )}
    </div>
  );
}

const SELECTS = [
  ['status', 'status'],
  ['priority', 'priority'],
  ['folder', 'folder'],
  ['sort', 'order'],
] as const;

function Filters() {
  const { filter, set, info } = useRoomTaskDashboardContext();
  const options = {
    ...info.data,
    statusOptions: useWordedOptions(info.data?.statusOptions ?? []),
    priorityOptions: useWordedOptions(info.data?.priorityOptions ?? []),
  };
  if (info.loading) return <Spinner isRelative size={50} />;
  if (info.error) return <LoadFailure error={info.error} onRetry={info.refetch} />;
  return (
    <FilterSelects>
      {SELECTS.map(([field, label]) => (
        <FilterSelect
          key={field}
          label={label}
          options={options[`${field}Options`]}
          value={filter[field]}
          onChange={set[field]}
        />
      ))}
    </FilterSelects>
  );
}

export default withRoomTaskDashboardContextProvider(RoomTaskDashboard);
