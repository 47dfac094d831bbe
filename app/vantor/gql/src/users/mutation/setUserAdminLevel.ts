/*
 * Sets a member's admin level and returns the id and new level.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SET_USER_ADMIN_LEVEL = graphql(`
  mutation SetUserAdminLevel($input: SetUserAdminLevelInput!) {
    setUserAdminLevel(input: $input) {
      id
      adminLevel
    }
  }
`);
