/*
 * A member's groups by id and name, without the member's id.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const USER_GROUPS_FIELDS = graphql(`
  fragment userGroupsFields on User {
    groups {
      id
      name
    }
  }
`);
