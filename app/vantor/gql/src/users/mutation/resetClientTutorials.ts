import { graphql } from 'app/vantor/gql/graphql';

/** Lets a member see every tutorial again. */
export const RESET_CLIENT_TUTORIALS = graphql(`
  mutation ResetClientTutorials($userId: Int!) {
    resetClientTutorials(userId: $userId) {
      id
      tutorials
      redesignTutorials {
        type
        value
      }
    }
  }
`);
