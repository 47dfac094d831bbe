/*
 * Adds one room to several groups; `ADD_ROOMS_TO_GROUP` works the other way round.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADD_ROOM_TO_GROUPS = graphql(`
  mutation AddRoomToGroups($input: GroupsRoomInput!) {
    addRoomToGroups(input: $input)
  }
`);
