import type { ApolloClient } from '@apollo/client';
import { GET_CHAT_MESSAGES } from 'app/vantor/gql/src/chat/query/getChatMessages';
import { listVariables, type MessagePage } from '../cacheUpdates/messageList';

/** Fetches the page before `cursor`, or the newest one, without writing it to the cache. */
export async function fetchMessagePage(
  client: ApolloClient,
  roomId: number,
  cursor?: MessagePage['cursor'],
  context?: { isRepeatable: boolean; queryDeduplication: boolean },
): Promise<MessagePage> {
  const position = cursor && { cursor: { page: cursor.page, lastId: cursor.lastId } };
  const { data } = await client.query({
    query: GET_CHAT_MESSAGES,
    variables: { ...listVariables(roomId), ...position },
    fetchPolicy: 'no-cache',
    context,
  });
  if (!data) throw new Error('The page of messages is missing');
  return data.getChatMessages;
}
