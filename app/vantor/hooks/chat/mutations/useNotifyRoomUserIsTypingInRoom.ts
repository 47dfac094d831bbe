import { NOTIFY_USER_IS_TYPING_IN_ROOM } from 'app/vantor/gql/src/chat/mutation/notifyUserIsTypingInRoom';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/** Tells the chat, over the socket, that the member is typing. A failure is not shown. */
export function useNotifyRoomUserIsTypingInRoom({ roomId }: { roomId: number }) {
  const [notify] = useAction(NOTIFY_USER_IS_TYPING_IN_ROOM, () => ({
    variables: { roomId },
    context: { useWS: true, isNotice: true },
    fetchPolicy: 'no-cache',
  }));
  const notifyUserIsTypingInRoom = useCallback(() => {
    const request = notify();
    request.catch(markHandled);
    return request;
  }, [notify]);
  return { notifyUserIsTypingInRoom };
}
