import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** Removes a room's uploaded and designed icons. */
export const RESET_ROOM_ICON = graphql(
  `
    mutation ResetRoomIcon($roomId: Int!) {
      resetRoomIcon(roomId: $roomId) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
