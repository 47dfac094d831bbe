import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { MessagePage } from '../cacheUpdates/messageList';
import { fetchMessagePage } from './fetchMessagePage';

interface Sent {
  uuid: string;
  /** By this device's clock, in milliseconds. */
  sentAt?: number;
}

/** By how many milliseconds the server's clock may differ. */
const TOLERANCE = 60_000;

// A request in flight may be older than the message.
const context = { isRepeatable: true, queryDeduplication: false };

/** Which of these messages a chat has, though the answer was lost. Looks as far back as they were sent. */
async function findDelivered(client: ApolloClient, roomId: number, sent: readonly Sent[]) {
  const missing = new Set(sent.map(({ uuid }) => uuid));
  const since = Math.min(...sent.map(({ sentAt = Infinity }) => sentAt)) - TOLERANCE;
  const delivered: { uuid: string }[] = [];
  let page: MessagePage | undefined;
  do {
    page = await fetchMessagePage(client, roomId, page?.cursor, context);
    delivered.push(...page.messages.filter(({ uuid }) => missing.delete(uuid)));
  } while (
    missing.size &&
    page.cursor.hasMore &&
    (page.messages[0]?.timestamp ?? 0) * 1000 > since
  );
  return delivered;
}

export function useFindDelivered() {
  const client = useApolloClient();
  return useCallback(
    (roomId: number, sent: readonly Sent[]) => findDelivered(client, roomId, sent),
    [client],
  );
}
