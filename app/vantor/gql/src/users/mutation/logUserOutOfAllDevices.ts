/*
 * Ends a member's sessions on every device, returning no member fields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const LOG_USER_OUT_OF_ALL_DEVICES = graphql(`
  mutation LogUserOutOfAllDevices($userId: Int!) {
    logUserOutOfAllDevices(userId: $userId)
  }
`);
