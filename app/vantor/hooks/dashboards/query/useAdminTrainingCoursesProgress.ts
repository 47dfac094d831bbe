import { GET_ADMIN_TRAINING_COURSES_PROGRESS } from 'app/vantor/gql/src/dashboards/query/getAdminTrainingCoursesProgress';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { ALWAYS_FRESH } from './trainingQuery';

export function useAdminTrainingCoursesProgress() {
  const { loading, error, data, refetch } = useQuery(
    GET_ADMIN_TRAINING_COURSES_PROGRESS,
    ALWAYS_FRESH,
  );
  return {
    loading,
    error: data ? undefined : error,
    refetch,
    data: data?.getAdminTrainingCoursesProgress,
  };
}
