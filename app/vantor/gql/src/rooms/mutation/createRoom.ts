import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** Creates a room with its folders and members. */
export const CREATE_ROOM = graphql(
  `
    mutation CreateRoom($input: CreateRoomInput!) {
      createRoom(input: $input) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
