/*
 * Takes a room out of a group and returns the group's fields, which the mutations that add rooms
 * to groups do not.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { GROUP_FIELDS } from 'app/vantor/gql/src/groups/fragments/groupFields';

export const REMOVE_ROOM_FROM_GROUP = graphql(
  `
    mutation RemoveRoomFromGroup($input: RoomGroupInput!) {
      removeRoomFromGroup(input: $input) {
        ...groupFields
      }
    }
  `,
  GROUP_FIELDS,
);
