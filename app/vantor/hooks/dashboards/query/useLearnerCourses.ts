import type { trainingDashboardCourseFragment } from 'app/vantor/gql/generated/operations';
import { GET_LEARNER_COURSES } from 'app/vantor/gql/src/dashboards/query/getLearnerCourses';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export interface LearnerCourse extends Omit<trainingDashboardCourseFragment, 'bannerIconUrl'> {
  typeSpecificProps?: {
    totalLessons?: number;
    lessonsCompleted?: number;
    lessons?: { postId?: number; id?: number; name: string; completed: boolean }[];
  };
}

/** One learner's courses, each with its lessons. */
export function useLearnerCourses(variables: { userId: number }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_LEARNER_COURSES, {
    variables,
    fetchPolicy: 'network-only',
  });
  const parsed = data?.getLearnerCourses as { courses?: LearnerCourse[] } | null | undefined;
  return { loading, error, refetch, data: parsed?.courses ?? [] };
}
