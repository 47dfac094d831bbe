import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import {
  PolicyCompleteness,
  type PolicyFilter,
  usePolicyDashboard,
} from 'app/vantor/hooks/dashboards/query/usePolicyDashboard';

const DEFAULT_INITIAL_STATE: PolicyFilter = {
  completeness: PolicyCompleteness.all,
  searchValue: '',
};

function usePolicyPage() {
  const { roomId } = useRoomPostListContext();
  const [filter, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  const dashboard = usePolicyDashboard({ roomId, ...filter });
  useRefetchOnNewPost(roomId, dashboard);
  return {
    roomId,
    filter,
    ...dashboard,
    onSetCompleteness: set.completeness,
    onSetSearchValue: set.searchValue,
  };
}

export const [withPolicyDashboardContextProvider, usePolicyDashboardContext] =
  createDashboardContext(usePolicyPage);
