import { graphql } from 'app/vantor/gql/graphql';

/** The unread counts that an event in a room has changed. */
export const GET_COUNT_FOR_ROOM = graphql(`
  query GetCountForRoom($action: String!, $roomId: Int!) {
    getCountForRoom(action: $action, roomId: $roomId)
  }
`);
