import { ALL_POSTS_READ_ROOM } from 'app/vantor/gql/src/posts/subscription/allPostsReadRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';

/** A signal that changes when the member marks a room as read, on this or another device. */
export function useAllPostsReadRoomSubscriptions({ roomId }: { roomId: string | number }) {
  const { signal } = useSignalSubscription(ALL_POSTS_READ_ROOM, {
    variables: { ...useLiveTarget(), roomId: parseId(roomId), action: 'read_all_loop_posts' },
    counts: (event) => event.allPostsReadRoom,
  });
  return { allPostsReadRoomRefetch: signal };
}
