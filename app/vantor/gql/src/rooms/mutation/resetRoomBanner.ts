import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** Removes a room's banner. */
export const RESET_ROOM_BANNER = graphql(
  `
    mutation ResetRoomBanner($roomId: Int!) {
      resetRoomBanner(roomId: $roomId) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
