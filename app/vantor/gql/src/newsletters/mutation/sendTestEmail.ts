import { graphql } from 'app/vantor/gql/graphql';

export const SEND_TEST_EMAIL = graphql(`
  mutation SendTestEmail($input: SendTestEmailInput!) {
    sendTestEmail(input: $input)
  }
`);
