import { parseJSON } from 'app/_helpers/parseJSON';
import type { PostEditedSubscription } from 'app/vantor/gql/generated/operations';
import { POST_EDITED } from 'app/vantor/gql/src/posts/subscription/postEdited';
import type { PostProps } from 'app/vantor/hooks/posts/ListedPost';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useAppSettings } from 'lib/ui';

export type EditedPost = Omit<PostEditedSubscription['postPublished'], 'typeSpecificProps'> & {
  typeSpecificProps?: PostProps | null;
};

interface PostUpdatesProps {
  postId: number;
  /** Called when the post is published, edited, deleted or answered. */
  onChange: (post: EditedPost) => void;
}

/** Renders nothing. A screen that shows many posts renders one for each, with the id as its key. */
export function PostUpdates({ postId, onChange }: PostUpdatesProps) {
  const { quibp_id: appId } = useAppSettings();
  useLiveEvents(POST_EDITED, {
    variables: { appId, postId },
    onEvent: ({ postPublished: { typeSpecificProps, ...post } }) =>
      onChange({ ...post, typeSpecificProps: parseJSON(typeSpecificProps) as PostProps | null }),
  });
  return null;
}
