import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { usePostPublishedInRoomSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';
import { parseId } from 'app/vantor/hooks/shared/parseId';

/**
 * Refetches a dashboard's query when a post joins or leaves the room, or without one, any of the
 * member's rooms. Bursts are coalesced.
 */
export function useRefetchOnNewPost(
  roomId: string | number | undefined,
  { loading, refetch }: { loading: boolean; refetch: () => Promise<unknown> },
) {
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId });
  const changes = usePostChanges((id) => !roomId || id === parseId(roomId));
  useRefetchOnSignals({ signals: [roomHasNewPost, changes], loading, refetch });
}
