import { useSubscription } from '@apollo/client/react';
import { CHAT_MESSAGE_UPDATED } from 'app/vantor/gql/src/chat/subscription/chatMessageUpdated';
import { useAppSettings } from 'lib/ui';
import { updateMessage } from '../cacheUpdates/messageList';

interface Options {
  roomId: number;
  onEvent?: () => void;
}

/** Applies edits and deletions to the chat's cached messages. */
export function useChatMessageUpdatedSubscription({ roomId, onEvent }: Options) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(CHAT_MESSAGE_UPDATED, {
    variables: { appId, roomId },
    skip: !roomId,
    fetchPolicy: 'no-cache',
    onData({ client, data }) {
      if (!data.data) return;
      updateMessage({ client, updatedMessage: data.data.chatMessageUpdated });
      onEvent?.();
    },
  });
  return { data: data?.chatMessageUpdated ?? null, loading, error };
}
