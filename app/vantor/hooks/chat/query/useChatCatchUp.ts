import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { onFirstConnection } from 'app/vantor/client/reconnections';
import { GET_CHAT_MESSAGES } from 'app/vantor/gql/src/chat/query/getChatMessages';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useEffect } from 'react';
import { listVariables, type MessagePage, refreshMessages } from '../cacheUpdates/messageList';
import { fetchMessagePage } from './fetchMessagePage';

interface Options {
  roomId: number;
  loading: boolean;
  /** The fallback when there is no list to update, or updating it fails. */
  refetch: () => Promise<unknown>;
}

/** Fetches every loaded page again, newest first, since any of them may have missed an edit. */
async function refreshList(client: ApolloClient, roomId: number, oldestId: number) {
  let page: MessagePage | undefined;
  do {
    page = await fetchMessagePage(client, roomId, page?.cursor);
    refreshMessages({ client, roomId }, page);
  } while (page.cursor.hasMore && (page.messages[0]?.id ?? oldestId) > oldestId);
}

/**
 * Brings the open chat up to date whenever the socket connects, in the background: the reader keeps
 * their place and an open edit. The returned function requests the same.
 */
export function useChatCatchUp({ roomId, loading, refetch }: Options) {
  const client = useApolloClient();
  const catchUp = useLiveRefetch(
    () => {
      const cached = client.readQuery({
        query: GET_CHAT_MESSAGES,
        variables: listVariables(roomId),
      });
      if (!cached) return refetch();
      const { messages, cursor } = cached.getChatMessages;
      const oldestId = (cursor.hasMore && messages.flat()[0]?.id) || 0;
      return refreshList(client, roomId, oldestId).catch(refetch);
    },
    { isPaused: loading },
  );
  useEffect(() => onFirstConnection(catchUp), [catchUp]);
  return catchUp;
}
