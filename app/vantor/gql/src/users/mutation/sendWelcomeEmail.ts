/*
 * Sends the welcome email to the member with this id.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEND_WELCOME_EMAIL = graphql(`
  mutation SendWelcomeEmail($userId: Int!) {
    sendWelcomeEmail(userId: $userId)
  }
`);
