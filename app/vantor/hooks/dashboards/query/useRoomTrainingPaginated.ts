import { GET_ROOM_TRAINING_PAGINATED } from 'app/vantor/gql/src/dashboards/query/getRoomTrainingPaginated';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useForgetPages } from 'app/vantor/hooks/shared/useForgetPages';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { ALWAYS_FRESH, type LearnerFilter } from './trainingQuery';

/** A room's learners, each with their lessons. */
export function useRoomTrainingPaginated({
  fieldFilters,
  ...input
}: LearnerFilter & { roomId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const variables = { input: { ...input, fieldFilters: stringifyJSON(fieldFilters) } };
  const query = useQuery(GET_ROOM_TRAINING_PAGINATED, { variables, ...ALWAYS_FRESH });
  useForgetPages('getRoomTrainingPaginated', variables);
  const { data, ...pager } = useCursorPager(query, {
    root: 'getRoomTrainingPaginated',
    list: 'learners',
  });
  return { loading: query.loading, error: query.error, data: data?.learners ?? [], ...pager };
}
