import { usePostRemovals } from 'app/_views/ListViews/ListTypes/usePostRemovals';
import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import { usePostPublishedInRoomSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';
import { parseId } from 'app/vantor/hooks/shared/parseId';

/** Refetches a room page's query when a post joins or leaves the room. Bursts are coalesced. */
export function useRefetchOnNewPost(
  roomId: string | number,
  { loading, refetch }: { loading: boolean; refetch: () => Promise<unknown> },
) {
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId });
  const removals = usePostRemovals((id) => id === parseId(roomId));
  useRefetchOnSignals({ signals: [roomHasNewPost, removals], loading, refetch });
}
