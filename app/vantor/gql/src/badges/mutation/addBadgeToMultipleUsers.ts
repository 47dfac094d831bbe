import { graphql } from 'app/vantor/gql/graphql';

/** Awards a badge to several members and returns those for whom it failed. */
export const ADD_BADGE_TO_MULTIPLE_USERS = graphql(`
  mutation AddBadgeToMultipleUsers($input: AddBadgeToMultipleInput!) {
    addBadgeToMultipleUsers(input: $input) {
      success {
        email
        userId
      }
      fail {
        email
        userId
      }
    }
  }
`);
