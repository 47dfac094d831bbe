import { LoadFailure } from 'app/_components/LoadFailure';
import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { useAdminTrainingCoursesProgress } from 'app/vantor/hooks/dashboards/query/useAdminTrainingCoursesProgress';
import { useAdminTrainingLearnersProgress } from 'app/vantor/hooks/dashboards/query/useAdminTrainingLearnersProgress';
import { useShownFailure } from 'app/vantor/hooks/shared/useShownFailure';
import { useTrainingDashboardContext } from './TrainingDashboardContext';

/** The totals of the current view. Both views' totals are requested once, when the screen opens. */
export function useTotals() {
  const { viewType } = useTrainingDashboardContext();
  const courses = useAdminTrainingCoursesProgress();
  const learners = useAdminTrainingLearnersProgress();
  useRefetchOnNewPost(undefined, courses);
  useRefetchOnNewPost(undefined, learners);
  // The other view shows its failure once it is chosen.
  useShownFailure(courses.error);
  useShownFailure(learners.error);
  return { courses, learners }[viewType];
}

export function Stats({ error, refetch, data, ...totals }: ReturnType<typeof useTotals>) {
  const loading = totals.loading && !data;
  if (error) return <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />;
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
