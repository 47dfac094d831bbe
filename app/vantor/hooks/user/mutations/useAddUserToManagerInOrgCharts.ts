import type { ApolloCache, Reference } from '@apollo/client';
import { ADD_USER_TO_MANAGER_IN_ORG_CHARTS } from 'app/vantor/gql/src/users/mutation/addUserToManagerInOrgCharts';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { type ManagerLink, managerLinkChange } from './managerLinkChange';

/** The server may have replaced the previous manager, whose cached chart still lists the member. */
function evictPreviousManagers(cache: ApolloCache, { userId, managerUserId }: ManagerLink) {
  cache.modify<{ getUserOrgCharts: Reference }>({
    fields: {
      getUserOrgCharts(chart, { readField, DELETE }) {
        const reports = readField<Reference[]>('directReportUsers', chart);
        const listsMember = reports?.some((report) => readField('id', report) === userId);
        return listsMember && readField('id', chart) !== managerUserId ? DELETE : chart;
      },
    },
  });
}

/** Makes a member report to a manager. */
export function useAddUserToManagerInOrgCharts() {
  const [addUserToManagerInOrgCharts, state] = useAction(
    ADD_USER_TO_MANAGER_IN_ORG_CHARTS,
    (link: ManagerLink) => ({
      ...managerLinkChange(link),
      update: (cache) => evictPreviousManagers(cache, link),
    }),
  );
  return { addUserToManagerInOrgCharts, ...state };
}
