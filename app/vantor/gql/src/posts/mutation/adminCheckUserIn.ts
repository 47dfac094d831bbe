/*
 * Checks a user in on an admin's request; no post fields come back.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADMIN_CHECK_IN_USER = graphql(`
  mutation AdminCheckInUser($input: AdminCheckInUserInput!) {
    adminCheckInUser(input: $input)
  }
`);
