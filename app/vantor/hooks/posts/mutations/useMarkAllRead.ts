import { setting } from 'app/vantor/client/queueLink';
import { MARK_ALL_READ } from 'app/vantor/gql/src/posts/mutation/markAllRead';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';

interface ReadList {
  type: 'home' | 'room' | 'notifications';
  roomId?: string | number | null;
}

/** Marks the home feed, a room or the inbox as read. The lists update through subscriptions. */
export function useMarkAllRead({ type, roomId }: ReadList) {
  const [markAllRead, state] = useAction(MARK_ALL_READ, () => ({
    variables: { input: { type, roomId: parseOptionalId(roomId) } },
    context: { ...setting('read'), ignoresAnswer: true },
  }));
  return { markAllRead, ...state };
}
