import { GET_ADMIN_TRAINING_LEARNERS_PAGINATED } from 'app/vantor/gql/src/dashboards/query/getAdminTrainingLearnersPaginated';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useForgetPages } from 'app/vantor/hooks/shared/useForgetPages';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { ALWAYS_FRESH, type LearnerFilter } from './trainingQuery';

/** All learners, with how many courses each has completed. */
export function useAdminTrainingLearnersPaginated({ fieldFilters, ...input }: LearnerFilter) {
  const { stringifyJSON } = useStringifyJSON();
  const variables = { input: { ...input, fieldFilters: stringifyJSON(fieldFilters) } };
  const query = useQuery(GET_ADMIN_TRAINING_LEARNERS_PAGINATED, { variables, ...ALWAYS_FRESH });
  useForgetPages('getAdminTrainingLearnersPaginated', variables);
  const { data, ...pager } = useCursorPager(query, {
    root: 'getAdminTrainingLearnersPaginated',
    list: 'learners',
  });
  return { loading: query.loading, error: query.error, data: data?.learners ?? [], ...pager };
}
