/*
 * Puts one member into a group and returns that member with all their groups, including the new
 * one.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_GROUP_FIELDS } from 'app/vantor/gql/src/users/fragments/memberGroupFields';

export const ADD_USER_TO_GROUP = graphql(
  `
  mutation AddUserToGroup($input: GroupInput!) {
    addUserToGroup(input: $input) {
      ...memberGroupFields
    }
  }
`,
  MEMBER_GROUP_FIELDS,
);
