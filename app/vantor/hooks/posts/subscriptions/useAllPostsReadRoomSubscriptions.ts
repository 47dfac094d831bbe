import { useSubscription } from '@apollo/client/react';
import { ALL_POSTS_READ_ROOM } from 'app/vantor/gql/src/posts/subscription/allPostsReadRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useUpdateRefetchState } from './useUpdateRefetchState';

/** A signal that changes when the member marks a room as read, on this or another device. */
export function useAllPostsReadRoomSubscriptions({ roomId }: { roomId: string | number }) {
  const { data } = useSubscription(ALL_POSTS_READ_ROOM, {
    variables: { ...useLiveTarget(), roomId: parseId(roomId), action: 'read_all_loop_posts' },
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'allPostsReadRoom' });
  return { allPostsReadRoomRefetch: shouldRefetch };
}
