import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** Gives a room a designed icon. */
export const SET_SVG_ROOM_ICON = graphql(
  `
    mutation SetSvgRoomIcon($roomId: Int!, $svgIcon: SvgIconInput!) {
      setSvgRoomIcon(roomId: $roomId, svgIcon: $svgIcon) {
        ...roomDetailsFields
      }
    }
  `,
  ROOM_DETAILS_FIELDS,
);
