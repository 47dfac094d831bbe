import { graphql } from 'app/vantor/gql/graphql';

export const VALIDATE_USER_EMAIL_ADDRESS = graphql(`
  mutation ValidateUserEmailAddress($emailId: Int!) {
    validateUserEmailAddress(emailId: $emailId)
  }
`);
