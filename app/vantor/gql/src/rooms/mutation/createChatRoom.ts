import { graphql } from 'app/vantor/gql/graphql';

/** Starts a chat or a direct message. */
export const CREATE_CHAT_ROOM = graphql(`
  mutation CreateChatRoom($input: CreateChatRoomInput!) {
    createChatRoom(input: $input) {
      id
      name
    }
  }
`);
