import { graphql } from 'app/vantor/gql/graphql';
import { CHAT_MESSAGE_DETAILS_FIELDS } from '../fragments/chatMessageDetailsFields';

/** One page of a chat, oldest message first. Without a cursor it is the newest page. */
export const GET_CHAT_MESSAGES = graphql(
  `
    query GetChatMessages($roomId: Int!, $pageSize: Int, $cursor: CursorInput) {
      getChatMessages(roomId: $roomId, pageSize: $pageSize, cursor: $cursor) {
        messages {
          ...chatMessageDetailsFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  CHAT_MESSAGE_DETAILS_FIELDS,
);

export const MESSAGE_PAGE_SIZE = 50;
