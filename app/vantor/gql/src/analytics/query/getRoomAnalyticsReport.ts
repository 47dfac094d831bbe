import { graphql } from 'app/vantor/gql/graphql';

/** One section of a room's figures as CSV text. */
export const GET_ROOM_ANALYTICS_REPORT = graphql(`
  query GetRoomAnalyticsReport($input: RoomAnalyticsReportInput!) {
    getRoomAnalyticsReport(input: $input)
  }
`);
