import { graphql } from 'app/vantor/gql/graphql';

/** Emits every typing notice, the member's own included. */
export const USER_IS_TYPING_IN_ROOM = graphql(`
  subscription UserIsTypingInRoom($appId: Int, $roomId: Int!) {
    userIsTypingInRoom(appId: $appId, roomId: $roomId) {
      appId
      roomId
      user {
        id
        displayName
      }
    }
  }
`);
