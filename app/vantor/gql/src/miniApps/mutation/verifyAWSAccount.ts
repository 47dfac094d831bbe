import { graphql } from 'app/vantor/gql/graphql';

/** Checks a cloud account's keys and lists its domains. */
export const VERIFY_AWS_ACCOUNT = graphql(`
  mutation VerifyAWSAccount($input: VerifyAWSAccountInput!) {
    verifyAWSAccount(input: $input) {
      domains
      verified
    }
  }
`);
