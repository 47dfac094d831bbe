/*
 * A member's groups with display details, returned after a membership change.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const MEMBER_GROUP_FIELDS = graphql(`
  fragment memberGroupFields on User {
    id
    groups {
      id
      name
      description
      backgroundColor
      status
      isSystemGroup
    }
  }
`);
