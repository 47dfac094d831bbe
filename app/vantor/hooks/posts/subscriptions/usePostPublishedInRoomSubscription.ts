import { POST_PUBLISHED_IN_ROOM } from 'app/vantor/gql/src/posts/subscription/postPublishedInRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';
import { useAppSettings } from 'lib/ui';

/** A signal that changes when a post is published in a room. Without a room, it never does. */
export function usePostPublishedInRoomSubscription({ roomId = 0 }: { roomId?: string | number }) {
  const { quibp_id: appId } = useAppSettings();
  const { signal } = useSignalSubscription(POST_PUBLISHED_IN_ROOM, {
    variables: { appId, roomId: parseId(roomId) },
    counts: (event) => event.postPublishedInRoom,
    skip: !roomId,
  });
  return { roomHasNewPost: signal };
}
