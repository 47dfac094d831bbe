import { graphql } from 'app/vantor/gql/graphql';

/** Adds a cloud account and returns its id. */
export const CREATE_AWS_MINI_APP_ACCOUNT = graphql(`
  mutation CreateAWSMiniAppAccount($input: CreateAWSMiniAppAccountInput!) {
    createAWSMiniAppAccount(input: $input)
  }
`);
