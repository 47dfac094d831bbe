import { graphql } from 'app/vantor/gql/graphql';

export const GET_USER_POLICIES = graphql(`
  query GetUserPolicies($input: UserPoliciesInput!) {
    getUserPolicies(input: $input)
  }
`);
