import { REMOVE_USER_FROM_MANAGER_IN_ORG_CHARTS } from 'app/vantor/gql/src/users/mutation/removeUserFromManagerInOrgCharts';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { managerLinkChange } from './managerLinkChange';

/** Removes the link between a member and their manager. */
export function useRemoveUserFromManagerInOrgCharts() {
  const [removeUserFromManagerInOrgCharts, state] = useAction(
    REMOVE_USER_FROM_MANAGER_IN_ORG_CHARTS,
    managerLinkChange,
  );
  return { removeUserFromManagerInOrgCharts, ...state };
}
