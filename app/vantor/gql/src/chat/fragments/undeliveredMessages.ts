import { graphql } from 'app/vantor/gql/graphql';
import { CHAT_MESSAGE_DETAILS_FIELDS } from './chatMessageDetailsFields';

/**
 * A record that exists only in optimistic layers. A layer that changed the chat's own list would
 * hide every event and page that arrives until the server responds.
 */
export const UNDELIVERED_MESSAGES = graphql(
  `
    fragment undeliveredMessages on ChatOutbox {
      id
      messages {
        ...chatMessageDetailsFields
      }
    }
  `,
  CHAT_MESSAGE_DETAILS_FIELDS,
);
