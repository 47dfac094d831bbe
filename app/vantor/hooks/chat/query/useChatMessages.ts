import type { WatchQueryFetchPolicy } from '@apollo/client';
import { GET_CHAT_MESSAGES } from 'app/vantor/gql/src/chat/query/getChatMessages';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useCallback, useMemo, useState } from 'react';
import { type ChatMessage, UNDELIVERED_ID } from '../ChatMessage';
import { addOlderPage, listVariables } from '../cacheUpdates/messageList';
import { fetchMessagePage } from './fetchMessagePage';

const NO_MESSAGES: readonly ChatMessage[] = [];

/** The cursor's page while only the newest page is loaded. */
const SECOND_PAGE = 2;

/** A message's event can arrive before the response that removes its undelivered copy. */
function withoutDeliveredCopies(messages: readonly ChatMessage[]) {
  if (messages.at(-1)?.id !== UNDELIVERED_ID) return messages;
  const uuids = new Set<string>();
  return messages.filter(({ uuid }) => !uuids.has(uuid) && uuids.add(uuid));
}

export interface ChatMessagesOptions {
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A chat's messages, oldest first and undelivered ones last. `refetch` drops the older pages. */
export function useChatMessages(
  { roomId }: { roomId: number },
  { fetchPolicy }: ChatMessagesOptions = {},
) {
  const variables = useMemo(() => listVariables(roomId), [roomId]);
  const query = useQuery(GET_CHAT_MESSAGES, {
    variables,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: { refetchOnReconnect: false },
  });
  const { client, error, observable } = query;
  const { messages = NO_MESSAGES, cursor } = query.data?.getChatMessages ?? {};
  const data = useMemo(() => withoutDeliveredCopies(messages.flat()), [messages]);

  // Older pages bypass the query, so that their failure doesn't become its `error`.
  const [loadingFetchMore, setLoadingFetchMore] = useState(false);
  const fetchMore = useCallback(async () => {
    if (!cursor) return;
    setLoadingFetchMore(true);
    try {
      addOlderPage({ client, roomId }, await fetchMessagePage(client, roomId, cursor), cursor);
    } finally {
      setLoadingFetchMore(false);
    }
  }, [client, roomId, cursor]);
  const refetch = useCallback(() => observable.refetch(), [observable]);

  const loading = query.loading || loadingFetchMore;
  const isIdle = !loading && !error;
  return {
    data,
    loading,
    loadingFetchMore,
    error,
    fetchMore,
    refetch,
    initialLoad: isIdle && cursor?.page === SECOND_PAGE,
    hasMore: isIdle && Boolean(cursor?.hasMore),
  };
}
