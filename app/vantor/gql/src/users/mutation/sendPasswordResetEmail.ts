/*
 * Emails a password reset to the member with this id.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEND_PASSWORD_RESET_EMAIL = graphql(`
  mutation SendPasswordResetEmail($userId: Int!) {
    sendPasswordResetEmail(userId: $userId)
  }
`);
