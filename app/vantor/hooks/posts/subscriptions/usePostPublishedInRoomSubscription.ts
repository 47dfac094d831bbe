import { useSubscription } from '@apollo/client/react';
import { POST_PUBLISHED_IN_ROOM } from 'app/vantor/gql/src/posts/subscription/postPublishedInRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAppSettings } from 'lib/ui';
import { useUpdateRefetchState } from './useUpdateRefetchState';

/** A signal that changes when a post is published in a room. */
export function usePostPublishedInRoomSubscription({ roomId }: { roomId: string | number }) {
  const { quibp_id: appId } = useAppSettings();
  const { data } = useSubscription(POST_PUBLISHED_IN_ROOM, {
    variables: { appId, roomId: parseId(roomId) },
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'postPublishedInRoom' });
  return { roomHasNewPost: shouldRefetch };
}
