import { graphql } from 'app/vantor/gql/graphql';

/** Mails one section of a room's figures as CSV. */
export const GET_ROOM_ANALYTICS_REPORT_EMAIL = graphql(`
  query GetRoomAnalyticsReportEmail($input: RoomAnalyticsReportEmailInput!) {
    getRoomAnalyticsReportEmail(input: $input)
  }
`);
