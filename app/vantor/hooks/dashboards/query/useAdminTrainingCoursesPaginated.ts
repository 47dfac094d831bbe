import { GET_ADMIN_TRAINING_COURSES_PAGINATED } from 'app/vantor/gql/src/dashboards/query/getAdminTrainingCoursesPaginated';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useForgetPages } from 'app/vantor/hooks/shared/useForgetPages';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { ALWAYS_FRESH, type CourseFilter } from './trainingQuery';

/** All courses, with how many learners have completed each. */
export function useAdminTrainingCoursesPaginated(input: CourseFilter) {
  const variables = { input };
  const query = useQuery(GET_ADMIN_TRAINING_COURSES_PAGINATED, { variables, ...ALWAYS_FRESH });
  useForgetPages('getAdminTrainingCoursesPaginated', variables);
  const { data, ...pager } = useCursorPager(query, {
    root: 'getAdminTrainingCoursesPaginated',
    list: 'courses',
  });
  return { loading: query.loading, error: query.error, data: data?.courses ?? [], ...pager };
}
