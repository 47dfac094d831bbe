/*
 * Resets a member's password directly from the input, without subfields returned.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const RESET_USER_PASSWORD = graphql(`
  mutation ResetUserPassword($input: ResetUserPasswordInput!) {
    resetUserPassword(input: $input)
  }
`);
