import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { type GroupSortBy, useGroups } from 'app/vantor/hooks/groups/query/useGroups';
import { useLiveGroups } from 'app/vantor/hooks/groups/useLiveGroups';
import { ALL_TYPES, type FilteredType } from './groupFilter';

interface GroupFilter {
  searchValue: string;
  /** Until one is picked, the server's default order applies. */
  sortBy: GroupSortBy | undefined;
  groupTypes: FilteredType[];
}

const initialFilter: GroupFilter = { searchValue: '', sortBy: undefined, groupTypes: ALL_TYPES };

function useGroupMapping() {
  const [filter, set] = useDashboardState(initialFilter);
  const pager = useGroups(filter);
  useLiveGroups({ ...pager, failureLabel: 'GroupMapping registration error ' });
  return { filter, set, pager };
}

/** The filter of the group management tab and the groups that match. Colleagues' changes show at once. */
export const [withGroupMappingContextProvider, useGroupMappingContext] =
  createDashboardContext(useGroupMapping);
