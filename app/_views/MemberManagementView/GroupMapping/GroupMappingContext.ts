import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import type { GroupSortBy } from 'app/vantor/hooks/groups/query/useGroups';
import { ALL_TYPES, type FilteredType } from './groupFilter';

interface GroupFilter {
  searchValue: string;
  /** Until one is picked, the server's default order applies. */
  sortBy: GroupSortBy | undefined;
  groupTypes: FilteredType[];
}

const initialFilter: GroupFilter = { searchValue: '', sortBy: undefined, groupTypes: ALL_TYPES };

function useGroupFilter() {
  const [filter, set] = useDashboardState(initialFilter);
  return { filter, set };
}

/** The filter of the group management tab. */
export const [withGroupMappingContextProvider, useGroupMappingContext] =
  createDashboardContext(useGroupFilter);
