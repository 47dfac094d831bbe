import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useLikePost } from 'app/vantor/hooks/posts/mutations/useLikePost';
import { useUnlikePost } from 'app/vantor/hooks/posts/mutations/useUnlikePost';
import { usePostLikes } from 'app/vantor/hooks/posts/query/usePostLikes';
import { LikesWidget } from './LikesWidget';

/** `LikesWidget` for the post in context. */
export function PostLikesWidget() {
  const { id = 0, room, likedByMe = false, totalLikes = 0 } = usePostContextState().saved ?? {};
  const { likePost, loading: isLiking } = useLikePost({ id });
  const { unlikePost, loading: isUnliking } = useUnlikePost({ id });
  return (
    <LikesWidget
      id={id}
      roomId={room?.id}
      useLikesHook={usePostLikes}
      likedByMe={likedByMe}
      totalLikes={totalLikes}
      loading={isLiking || isUnliking}
      toggleLike={() => void (likedByMe ? unlikePost() : likePost())}
    />
  );
}
