import { parseJSON } from 'app/_helpers/parseJSON';
import type { TaskDashboardType } from 'app/types/generated/schemaEnums';
import { GET_TASK_DASHBOARD } from 'app/vantor/gql/src/dashboards/query/tasks';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { Task } from './Task';

interface Request {
  type: TaskDashboardType;
  filterString: string;
  roomId?: string | number;
  userId?: number;
}

interface Page {
  taskDashboard: { posts: Task[] };
  cursor: { page: number; lastId: number | null; hasMore: boolean };
}

function append(loaded: Page, { taskDashboard, cursor }: Page): Page {
  const { posts } = loaded.taskDashboard;
  const added = taskDashboard.posts.filter(({ id }) => !posts.some((post) => post.id === id));
  return { taskDashboard: { ...loaded.taskDashboard, posts: [...posts, ...added] }, cursor };
}

/** Any task list by its type. The response is one JSON value, so `useCursorPager` can't page it. */
export function useTaskDashboard({ roomId = 0, userId = 0, ...rest }: Request) {
  const input = { ...rest, roomId: parseId(roomId), userId };
  const { data, loading, error, refetch, fetchMore } = useQuery(GET_TASK_DASHBOARD, {
    variables: { input },
    fetchPolicy: 'cache-and-network',
  });
  const loaded = data?.getTaskDashboard as Page | null | undefined;
  const fetchMoreTasks = async () => {
    if (!loaded) throw new Error('There is no page to go on from');
    const { page, lastId } = loaded.cursor;
    await fetchMore({
      variables: { input: { ...input, cursor: { page, lastId } } },
      updateQuery: (_, { fetchMoreResult }) => ({
        getTaskDashboard: append(loaded, parseJSON(fetchMoreResult.getTaskDashboard) as Page),
      }),
    });
  };
  const hasMore = loaded?.cursor.hasMore ?? false;
  return { loading, error, refetch, fetchMoreTasks, hasMore, data: loaded?.taskDashboard };
}
