import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** A room with its members and folders. */
export const GET_ROOM = graphql(
  `
    query GetRoom($roomId: Int!) {
      getRoom(roomId: $roomId) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
