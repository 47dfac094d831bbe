import { GET_ROOM_TRAINING_PROGRESS } from 'app/vantor/gql/src/dashboards/query/getRoomTrainingProgress';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { ALWAYS_FRESH } from './trainingQuery';

export function useRoomTrainingProgress(variables: { roomId: number }) {
  const { loading, error, data, refetch } = useQuery(GET_ROOM_TRAINING_PROGRESS, {
    variables,
    ...ALWAYS_FRESH,
  });
  return { loading, error: data ? undefined : error, refetch, data: data?.getRoomTrainingProgress };
}
