import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { LoadFailure } from 'app/_components/LoadFailure';
import { DashboardHeaderType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { KeywordInput } from 'app/_components/SharedDashboardComponents/KeywordInput';
import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { Section } from 'app/_components/SharedDashboardComponents/Section';
import { Translate } from 'app/_translate';
import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { DashboardScreen } from 'app/_views/Dashboards/DashboardScreen';
import { ScrolledRows } from 'app/_views/Dashboards/ScrolledRows';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { CourseProgressListItem } from 'app/_views/ListViews/ListItems/Training/CourseProgressListItem';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { TrainingStatusType } from 'app/vantor/hooks/dashboards/query/trainingQuery';
import { useMyTrainingPaginated } from 'app/vantor/hooks/dashboards/query/useMyTrainingPaginated';
import { useMyTrainingProgress } from 'app/vantor/hooks/dashboards/query/useMyTrainingProgress';
import { StatusToggle } from '../StatusToggle';

interface State {
  statusType: TrainingStatusType;
  searchValue: string;
}

const DEFAULT_INITIAL_STATE: State = { statusType: TrainingStatusType.all, searchValue: '' };

function useMyTrainingState() {
  const [state, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  return { ...state, onSetStatusType: set.statusType, onSearchValue: set.searchValue };
}

const [withMyTrainingContextProvider, useMyTrainingContext] =
  createDashboardContext(useMyTrainingState);

/** The member's own courses, and how far they have got. */
function MyTraining() {
  const { onSetStatusType, onSearchValue } = useMyTrainingContext();
  return (
    <DashboardScreen type={DashboardHeaderType.training} titleId="my_training">
      <Progress />
      <Section hideMarginBottom>
        <StatusToggle onChange={onSetStatusType} />
        <KeywordInput onChange={onSearchValue} />
      </Section>
      <Section>
        <Courses />
      </Section>
    </DashboardScreen>
  );
}

function Progress() {
  const progress = useMyTrainingProgress();
  const { error, refetch, data } = progress;
  const loading = progress.loading && !data;
  useRefetchOnNewPost(undefined, progress);
  if (error) {
    return (
      <Section>
        <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />
      </Section>
    );
  }
  return (
    <>
      <Section>
        <OverviewStats>
          <OverviewStat
            type={OverviewStatType.courses}
            count={data?.totalCourses}
            loading={loading}
          />
          <OverviewStat
            type={OverviewStatType.lessons}
            count={data?.totalLessons}
            loading={loading}
          />
        </OverviewStats>
      </Section>
      <Section>
        <StyledLabel label={<Translate id="overall_progress" />} />
        <ProgressBar
          completed={data?.coursesCompleted}
          total={data?.totalCourses}
          labelId="complete_courses_desc"
          loading={loading}
        />
      </Section>
    </>
  );
}

function Courses() {
  const { searchValue, statusType } = useMyTrainingContext();
  const pager = useMyTrainingPaginated({ query: searchValue, completeness: statusType });
  useRefetchOnNewPost(undefined, pager);
  return (
    <ScrolledRows pager={pager}>
      {(course) => (
        <CourseProgressListItem
          border
          course={course}
          labelId="complete_lessons_desc"
          totalKey="trainingDashboard.totalLessons"
          completedKey="trainingDashboard.lessonsCompleted"
        />
      )}
    </ScrolledRows>
  );
}

export default withMyTrainingContextProvider(MyTraining);
