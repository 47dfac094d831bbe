import { setting } from 'app/vantor/client/queueLink';
import { GET_USER_ORG_CHARTS } from 'app/vantor/gql/src/users/query/getUserOrgCharts';

export interface ManagerLink {
  /** The member who reports to the manager. */
  userId: number;
  managerUserId: number;
}

/** Options for a mutation that adds or removes a link: both members' charts are refetched. */
export const managerLinkChange = ({ userId, managerUserId }: ManagerLink) => ({
  variables: { input: { userId, managerUserId } },
  context: setting(`manager:${userId}`),
  refetchQueries: [userId, managerUserId].map((id) => ({
    query: GET_USER_ORG_CHARTS,
    variables: { userId: id },
  })),
});
