import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { MessagePage } from '../cacheUpdates/messageList';
import { fetchMessagePage } from './fetchMessagePage';

interface Sent {
  uuid: string;
  /** An edit has the id of its message, which then has this text. */
  messageId?: number;
  html?: string;
  /** By this device's clock, in milliseconds. */
  sentAt?: number;
}

/** By how many milliseconds the server's clock may differ. */
const TOLERANCE = 60_000;

// A request in flight may be older than the message.
const context = { isRepeatable: true, queryDeduplication: false };

const isIn = ({ messages }: MessagePage, { uuid, html, messageId }: Sent) =>
  messages.some((one) =>
    messageId ? one.id === messageId && one.content === html : one.uuid === uuid,
  );

/** Whether it may be on an older page than this one. */
const mayPrecede = ({ messages: [oldest], cursor }: MessagePage, { sentAt, messageId }: Sent) => {
  if (!oldest || !cursor.hasMore) return false;
  if (messageId) return oldest.id > messageId;
  return oldest.timestamp * 1000 > (sentAt ?? Infinity) - TOLERANCE;
};

/** Which of these messages and edits a chat has, though the answer was lost. */
async function findDelivered(client: ApolloClient, roomId: number, sent: readonly Sent[]) {
  const missing = new Set(sent);
  let page: MessagePage;
  let cursor: MessagePage['cursor'] | undefined;
  do {
    page = await fetchMessagePage(client, roomId, cursor, context);
    cursor = page.cursor;
    for (const text of missing) if (isIn(page, text)) missing.delete(text);
  } while ([...missing].some((text) => mayPrecede(page, text)));
  return sent.filter((text) => !missing.has(text));
}

export function useFindDelivered() {
  const client = useApolloClient();
  return useCallback(
    (roomId: number, sent: readonly Sent[]) => findDelivered(client, roomId, sent),
    [client],
  );
}
