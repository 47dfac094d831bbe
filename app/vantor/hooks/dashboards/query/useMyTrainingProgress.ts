import { GET_MY_TRAINING_PROGRESS } from 'app/vantor/gql/src/dashboards/query/getMyTrainingProgress';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { ALWAYS_FRESH } from './trainingQuery';

export function useMyTrainingProgress() {
  const { loading, error, data, refetch } = useQuery(GET_MY_TRAINING_PROGRESS, ALWAYS_FRESH);
  return { loading, error: data ? undefined : error, refetch, data: data?.getMyTrainingProgress };
}
