import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { TrainingStatusType } from 'app/vantor/hooks/dashboards/query/trainingQuery';

interface State {
  statusType: TrainingStatusType;
  searchValue: string;
}

const DEFAULT_INITIAL_STATE: State = { statusType: TrainingStatusType.all, searchValue: '' };

function useMyTrainingState() {
  const [state, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  return { ...state, onSetStatusType: set.statusType, onSearchValue: set.searchValue };
}

export const [withMyTrainingContextProvider, useMyTrainingContext] =
  createDashboardContext(useMyTrainingState);
