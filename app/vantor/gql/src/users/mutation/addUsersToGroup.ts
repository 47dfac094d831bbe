/*
 * Puts several members into a group; returns no member or group fields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADD_USERS_TO_GROUP = graphql(`
  mutation AddUsersToGroup($input: GroupMembersInput!) {
    addUsersToGroup(input: $input)
  }
`);
