import {
  NO_PROFILE_FILTER,
  type ProfileFilter,
} from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/profileFilter';
import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { TrainingStatusType } from 'app/vantor/hooks/dashboards/query/trainingQuery';
import { useRoomTrainingPaginated } from 'app/vantor/hooks/dashboards/query/useRoomTrainingPaginated';
import { parseId } from 'app/vantor/hooks/shared/parseId';

interface State extends ProfileFilter {
  searchValue: string;
  filterType: TrainingStatusType;
}

const DEFAULT_INITIAL_STATE: State = {
  searchValue: '',
  filterType: TrainingStatusType.all,
  ...NO_PROFILE_FILTER,
};

function useTrainingPage() {
  const roomId = parseId(useRoomPostListContext().roomId);
  const [state, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  const learners = useRoomTrainingPaginated({
    roomId,
    query: state.searchValue,
    completeness: state.filterType,
    fieldFilters: state.searchValues,
  });
  useRefetchOnNewPost(roomId, learners);
  return {
    ...state,
    roomId,
    learners,
    onSetType: set.filterType,
    onKeywordChange: set.searchValue,
    onFieldsChange: set.selectedFields,
    onSearchValuesChange: set.searchValues,
  };
}

export const [withTrainingContextProvider, useTrainingContext] =
  createDashboardContext(useTrainingPage);
