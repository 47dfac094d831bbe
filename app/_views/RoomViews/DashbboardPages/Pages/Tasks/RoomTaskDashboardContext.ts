import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { useTaskDashboardInfo } from 'app/vantor/hooks/dashboards/query/useTaskDashboardInfo';
import { useRoomTaskDashboard } from 'app/vantor/hooks/dashboards/query/useTaskLists';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { DEFAULT_INITIAL_STATE, roomFilterString } from './roomTaskFilter';

function useRoomTasksPage() {
  const { roomId } = useRoomPostListContext();
  const { data: user } = useUser();
  const [filter, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  const info = useTaskDashboardInfo({ roomId });
  const tasks = useRoomTaskDashboard({ roomId, filterString: roomFilterString(filter, user?.id) });
  useRefetchOnNewPost(roomId, tasks);
  return { filter, set, info, tasks };
}

export const [withRoomTaskDashboardContextProvider, useRoomTaskDashboardContext] =
  createDashboardContext(useRoomTasksPage);
