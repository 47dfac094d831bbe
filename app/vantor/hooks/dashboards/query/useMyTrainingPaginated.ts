import { GET_MY_TRAINING_PAGINATED } from 'app/vantor/gql/src/dashboards/query/getMyTrainingPaginated';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useForgetPages } from 'app/vantor/hooks/shared/useForgetPages';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { ALWAYS_FRESH, type CourseFilter } from './trainingQuery';

/** The member's own courses, with the lessons completed in each. */
export function useMyTrainingPaginated(input: CourseFilter) {
  const variables = { input };
  const query = useQuery(GET_MY_TRAINING_PAGINATED, { variables, ...ALWAYS_FRESH });
  useForgetPages('getMyTrainingPaginated', variables);
  const { data, ...pager } = useCursorPager(query, {
    root: 'getMyTrainingPaginated',
    list: 'courses',
  });
  return { loading: query.loading, error: query.error, data: data?.courses ?? [], ...pager };
}
