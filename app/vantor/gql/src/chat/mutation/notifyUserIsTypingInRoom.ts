/*
 * Tells a room that the member is typing; the result names room and user.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const NOTIFY_USER_IS_TYPING_IN_ROOM = graphql(`
  mutation NotifyUserIsTypingInRoom($roomId: Int!) {
    notifyUserIsTypingInRoom(roomId: $roomId) {
      appId
      roomId
      user {
        id
        displayName
      }
    }
  }
`);
