import { graphql } from 'app/vantor/gql/graphql';
import { NEWSLETTER_DETAILS_FIELDS } from '../fragments/newsletterDetailsFields';

export const GET_ROOM_NEWSLETTERS = graphql(
  `
    query GetRoomNewsletters($roomId: Int!) {
      getRoomNewsletters(roomId: $roomId) {
        ...newsletterDetailsFields
      }
    }
  `,
  NEWSLETTER_DETAILS_FIELDS,
);
