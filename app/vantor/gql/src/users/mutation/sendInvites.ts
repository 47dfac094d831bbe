/*
 * Sends invitations; the operation is named SendUserInvites, unlike the constant.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEND_INVITES = graphql(`
  mutation SendUserInvites($input: SendUserInvitesInput!) {
    sendUserInvites(input: $input)
  }
`);
