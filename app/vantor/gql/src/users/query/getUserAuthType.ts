import { graphql } from 'app/vantor/gql/graphql';

/** How a member signs in. */
export const GET_USER_AUTH_TYPE = graphql(`
  query GetUserAuthType($userId: Int!) {
    getUserAuthType(userId: $userId)
  }
`);
