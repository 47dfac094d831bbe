import {
  NO_PROFILE_FILTER,
  type ProfileFilter,
} from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/profileFilter';
import { KEYWORD_DELAY } from 'app/_components/SharedDashboardComponents/KeywordInput';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { TrainingStatusType } from 'app/vantor/hooks/dashboards/query/trainingQuery';

export const TrainingDashboardViewType = { courses: 'courses', learners: 'learners' } as const;
export type TrainingDashboardViewType = keyof typeof TrainingDashboardViewType;

interface State extends ProfileFilter {
  viewType: TrainingDashboardViewType;
  statusType: TrainingStatusType;
  searchValue: string;
}

const DEFAULT_INITIAL_STATE: State = {
  viewType: TrainingDashboardViewType.courses,
  statusType: TrainingStatusType.all,
  searchValue: '',
  ...NO_PROFILE_FILTER,
};

function useTrainingDashboardState() {
  const [state, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  return {
    ...state,
    onSetView: set.viewType,
    onSetStatus: set.statusType,
    // Deliberately on top of the input's own debounce.
    onKeywordChange: useDebounce(set.searchValue, KEYWORD_DELAY),
    onFieldsChange: set.selectedFields,
    onSearchValuesChange: set.searchValues,
  };
}

export const [withTrainingDashboardContextProvider, useTrainingDashboardContext] =
  createDashboardContext(useTrainingDashboardState);
