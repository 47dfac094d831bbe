import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import { usePostPublishedInRoomSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';

/** Refetches a room page's query when a post is published in the room. Bursts are coalesced. */
export function useRefetchOnNewPost(
  roomId: string | number,
  { loading, refetch }: { loading: boolean; refetch: () => Promise<unknown> },
) {
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId });
  useRefetchOnSignals({ signals: [roomHasNewPost], loading, refetch });
}
