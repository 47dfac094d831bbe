import { POST_EDITED } from 'app/vantor/gql/src/posts/subscription/postEdited';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useAppSettings } from 'lib/ui';

interface PostUpdatesProps {
  postId: number;
  /** Called when the post is published, edited or deleted. */
  onChange: () => void;
}

/** Renders nothing. A screen that shows many posts renders one for each, with the id as its key. */
export function PostUpdates({ postId, onChange }: PostUpdatesProps) {
  const { quibp_id: appId } = useAppSettings();
  useLiveEvents(POST_EDITED, { variables: { appId, postId }, onEvent: onChange });
  return null;
}
