import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import {
  useMyTeamTasks,
  useMyTeamUsers,
  useTasksAssignedToMe,
  useTasksCreatedByMe,
} from 'app/vantor/hooks/dashboards/query/useTaskLists';
import { useNotificationListHasNewPost } from 'app/vantor/hooks/notifications/subscriptions/useNotificationListHasNewPost';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { DEFAULT_INITIAL_STATE, type TaskToggleType, taskFilterString } from './taskFilter';

/** Runs only the selected view's query. */
function useDashboardByToggleType(taskToggleType: TaskToggleType, filterString: string) {
  const request = (view: TaskToggleType) => ({ filterString, skip: view !== taskToggleType });
  const lists = {
    assignedToMe: useTasksAssignedToMe(request('assignedToMe')),
    myTeamByMember: useMyTeamUsers(request('myTeamByMember')),
    myTeamByTask: useMyTeamTasks(request('myTeamByTask')),
    createdByMe: useTasksCreatedByMe(request('createdByMe')),
  };
  return lists[taskToggleType];
}

function useTasksPage() {
  const [filter, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  const list = useDashboardByToggleType(filter.taskToggleType, taskFilterString(filter));
  // A new task arrives with a notification.
  const { notificationListHasNewPost } = useNotificationListHasNewPost();
  useRefetchOnSignals({ ...list, signals: [notificationListHasNewPost, usePostChanges()] });
  return { filter, set, list };
}

export const [withTaskDashboardContextProvider, useTaskDashboardContext] =
  createDashboardContext(useTasksPage);
