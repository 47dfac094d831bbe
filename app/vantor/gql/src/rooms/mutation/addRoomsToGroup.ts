/*
 * Adds several rooms to one group; no group fields come back.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADD_ROOMS_TO_GROUP = graphql(`
  mutation AddRoomsToGroup($input: GroupRoomsInput!) {
    addRoomsToGroup(input: $input)
  }
`);
