import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** Saves a room's details, options and folders. */
export const EDIT_ROOM = graphql(
  `
    mutation EditRoom($input: EditRoomInput!) {
      editRoom(input: $input) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
