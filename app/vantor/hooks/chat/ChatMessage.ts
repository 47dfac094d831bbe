import type { chatMessageDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

export type ChatMessage = chatMessageDetailsFieldsFragment;

export type ChatAtom = ChatMessage['atoms'][number];

/** A run of consecutive messages by one author, oldest first. */
export interface GroupedChatMessage {
  __typename: 'GroupedChatMessage';
  user: ChatMessage['user'];
  messages: [ChatMessage, ...ChatMessage[]];
}

/** The id of the sender's copy of a message, until the server has accepted it. */
export const UNDELIVERED_ID = 0;
