import { useSubscription } from '@apollo/client/react';
import { CHAT_MESSAGE_SENT } from 'app/vantor/gql/src/chat/subscription/chatMessageSent';
import { useAppSettings } from 'lib/ui';
import { addNewMessage } from '../cacheUpdates/messageList';

interface Options {
  roomId: number;
  onEvent?: () => void;
}

/** Adds the chat's new messages to its cached list. */
export function useChatMessageSentSubscription({ roomId, onEvent }: Options) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(CHAT_MESSAGE_SENT, {
    variables: { appId, roomId },
    skip: !roomId,
    fetchPolicy: 'no-cache',
    onData({ client, data }) {
      if (!data.data) return;
      addNewMessage({ client, roomId, newMessage: data.data.chatMessageSent });
      onEvent?.();
    },
  });
  return { data: data?.chatMessageSent ?? null, loading, error };
}
