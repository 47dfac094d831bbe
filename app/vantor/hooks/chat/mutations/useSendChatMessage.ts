import { useApolloClient } from '@apollo/client/react';
import { uuid as newUuid } from 'app/_helpers/uuid';
import type { SendChatMessageMutation } from 'app/vantor/gql/generated/operations';
import { SEND_CHAT_MESSAGE } from 'app/vantor/gql/src/chat/mutation/sendChatMessage';
import { GET_CHAT_MESSAGES } from 'app/vantor/gql/src/chat/query/getChatMessages';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';
import { type ChatMessage, UNDELIVERED_ID } from '../ChatMessage';
import { addNewMessage, listVariables } from '../cacheUpdates/messageList';

const MS = 1000;

/** The sender's copy of a message, shown until the server responds. */
const constructOptimisticResponse = (
  message: Pick<ChatMessage, 'appId' | 'id' | 'content' | 'uuid' | 'user' | 'roomId'>,
): SendChatMessageMutation => ({
  sendChatMessage: {
    __typename: 'ChatMessage',
    timestamp: Math.floor(Date.now() / MS),
    editedTimestamp: null,
    atoms: [],
    deleted: false,
    ...message,
  },
});

/**
 * `sendChatMessage` shows the message at once and resolves with whether it was delivered. It never
 * rejects; a failure shows the error toast. Pass the `uuid` of a message that is sent again.
 */
export function useSendChatMessage({ roomId }: { roomId: number }) {
  const client = useApolloClient();
  const { quibp_id: appId } = useAppSettings();
  const { data: user } = useUser();
  const [send, { loading, error, data }] = useMutationWithOptimisticResponse(SEND_CHAT_MESSAGE);

  const sendChatMessage = useCallback(
    async (content: string, uuid: string = newUuid()) => {
      try {
        await send({
          variables: { input: { roomId, uuid, content } },
          // It is sent until it is answered, since the server takes each `uuid` only once.
          context: { outbox: `chat:${roomId}`, queueKey: `chat:${roomId}` },
          optimisticResponse:
            user &&
            constructOptimisticResponse({ appId, id: UNDELIVERED_ID, content, uuid, user, roomId }),
          update(cache, { data }) {
            if (data)
              addNewMessage({ client: { cache }, roomId, newMessage: data.sendChatMessage });
          },
        });
        return true;
      } catch (failure) {
        // If only the response was lost, the message has arrived as an event.
        const cached = client.readQuery({
          query: GET_CHAT_MESSAGES,
          variables: listVariables(roomId),
        });
        const messages = cached?.getChatMessages.messages.flat() ?? [];
        const wasDelivered = messages.some((one) => one.uuid === uuid);
        if (wasDelivered) markHandled(failure);
        return wasDelivered;
      }
    },
    [client, send, appId, user, roomId],
  );
  return { sendChatMessage, loading, error, data };
}
