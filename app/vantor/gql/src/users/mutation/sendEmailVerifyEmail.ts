/*
 * Sends the verification message for an address; returns no email fields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEND_EMAIL_VERIFY_EMAIL = graphql(`
  mutation SendEmailVerifyEmail($input: EmailInput!) {
    sendEmailVerifyEmail(input: $input)
  }
`);
