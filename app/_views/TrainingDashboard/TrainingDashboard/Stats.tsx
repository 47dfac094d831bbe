import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { QueryFailure } from 'app/_views/Dashboards/QueryFailure';
import { useAdminTrainingCoursesProgress } from 'app/vantor/hooks/dashboards/query/useAdminTrainingCoursesProgress';
import { useAdminTrainingLearnersProgress } from 'app/vantor/hooks/dashboards/query/useAdminTrainingLearnersProgress';
import { useTrainingDashboardContext } from './TrainingDashboardContext';

/** The totals of the current view. Both views' totals are requested once, when the screen opens. */
export function useTotals() {
  const { viewType } = useTrainingDashboardContext();
  const courses = useAdminTrainingCoursesProgress();
  const learners = useAdminTrainingLearnersProgress();
  return { courses, learners }[viewType];
}

export function Stats({ loading, error, refetch, data }: ReturnType<typeof useTotals>) {
  if (error) return <QueryFailure error={error} refetch={refetch} labelId="figures_not_loaded" />;
  return (
    <OverviewStats>
      <OverviewStat
        type={OverviewStatType.trainingRooms}
        count={data?.totalCourses}
        loading={loading}
      />
      <OverviewStat
        type={OverviewStatType.lessonPosts}
        count={data?.totalLessons}
        loading={loading}
      />
      <OverviewStat
        type={OverviewStatType.learners}
        count={data?.totalLearners}
        loading={loading}
      />
    </OverviewStats>
  );
}
