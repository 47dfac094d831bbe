import { graphql } from 'app/vantor/gql/graphql';

export const GET_APP_MEMBER_DETAILS = graphql(`
  query GetAppMemberDetails($input: AppMemberDetailsInput!) {
    getAppMemberDetails(input: $input) {
      memberDetails {
        id
        name
        email
        firstLoginTimestamp
        lastActivityTimestamp
        canGetEmail
        canGetPush
        hasMobile
        pushOff
      }
      cursor {
        page
        lastId
        hasMore
      }
      totalMembers
    }
  }
`);
