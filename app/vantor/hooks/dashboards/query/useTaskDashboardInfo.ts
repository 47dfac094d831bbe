import { GET_TASK_DASHBOARD_INFO } from 'app/vantor/gql/src/dashboards/query/tasks';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

interface Option {
  value: string | number;
  label: string;
}

type Info = Partial<Record<`${'status' | 'priority' | 'folder' | 'sort'}Options`, Option[]>>;

/** The filter options of a room's task page. */
export function useTaskDashboardInfo({ roomId }: { roomId: string | number }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_TASK_DASHBOARD_INFO, {
    variables: { roomId: parseId(roomId) },
    fetchPolicy: 'cache-first',
  });
  return { loading, error, refetch, data: data?.getTaskDashboardInfo as Info | null | undefined };
}
