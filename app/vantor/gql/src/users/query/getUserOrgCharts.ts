import { graphql } from 'app/vantor/gql/graphql';

/** A member's direct managers and direct reports. */
export const GET_USER_ORG_CHARTS = graphql(`
  query GetUserOrgCharts($userId: Int!) {
    getUserOrgCharts(userId: $userId) {
      id
      directManagerUsers {
        id
        displayName
        alias
        avatarSrc
      }
      directReportUsers {
        id
        displayName
        alias
        avatarSrc
      }
    }
  }
`);
