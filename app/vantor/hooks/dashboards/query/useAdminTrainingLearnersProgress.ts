import { GET_ADMIN_TRAINING_LEARNERS_PROGRESS } from 'app/vantor/gql/src/dashboards/query/getAdminTrainingLearnersProgress';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { ALWAYS_FRESH } from './trainingQuery';

export function useAdminTrainingLearnersProgress() {
  const { loading, error, data, refetch } = useQuery(
    GET_ADMIN_TRAINING_LEARNERS_PROGRESS,
    ALWAYS_FRESH,
  );
  return {
    loading,
    error: data ? undefined : error,
    refetch,
    data: data?.getAdminTrainingLearnersProgress,
  };
}
