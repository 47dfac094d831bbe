/*
 * Takes one member out of a group and returns the member with the groups that they still have.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_GROUP_FIELDS } from 'app/vantor/gql/src/users/fragments/memberGroupFields';

export const REMOVE_USER_FROM_GROUP = graphql(
  `
  mutation RemoveUserFromGroup($input: GroupInput!) {
    removeUserFromGroup(input: $input) {
      ...memberGroupFields
    }
  }
`,
  MEMBER_GROUP_FIELDS,
);
