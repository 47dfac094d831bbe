import { REMOVE_USER_FROM_MANAGER_IN_ORG_CHARTS } from 'app/vantor/gql/src/users/mutation/removeUserFromManagerInOrgCharts';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { type ManagerLink, managerLinkChange } from './managerLinkChange';

/** Removes the link between a member and their manager. */
export function useRemoveUserFromManagerInOrgCharts() {
  const [removeUserFromManagerInOrgCharts, state] = useAction(
    REMOVE_USER_FROM_MANAGER_IN_ORG_CHARTS,
    (link: ManagerLink) => {
      const { context, ...change } = managerLinkChange(link);
      return { ...change, context: { ...context, ignoresAnswer: true } };
    },
  );
  return { removeUserFromManagerInOrgCharts, ...state };
}
