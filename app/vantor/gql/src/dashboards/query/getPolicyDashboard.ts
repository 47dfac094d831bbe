/*
 * One page of users with their policy progress; `progress` stands beside the user list, not inside
 * each user.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_POLICY_DASHBOARD = graphql(`
  query GetPolicyDashboard($input: PolicyDashboardInput!) {
    getPolicyDashboard(input: $input) {
      users {
        id
        displayName
        avatarSrc
        typeSpecificProps
      }
      progress
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
