import { preloadHTMLContent } from 'app/_components/MessageHTMLContent';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { usePost, usePostPublishedSubscription } from 'app/vantor/hooks/posts';
import { isRefusal } from 'app/vantor/hooks/shared/isRefusal';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { ErrorBoundary } from 'lib/ui';
import { useEffect } from 'react';
import { GonePost } from './GonePost';
import { PostView } from './PostView';

interface PostDetailsComponentProps {
  /** The post to show, in place of the one that the address names. */
  postId?: number;
  /** Called when the view goes away. */
  onClose?: () => void;
  /** Closes what the post stands in, when there is no post any more. Without it the address leaves the post. */
  onGone?: () => void;
}

/** One post, with all that belongs to it. What others change in it appears by itself. */
export function PostDetailsComponent({ postId, onClose, onGone }: PostDetailsComponentProps) {
  const params = useRouteParams();
  const id = postId || parseId(params.postId ?? '');
  useEffect(() => onClose, [onClose]);
  useEffect(() => {
    // Beside the post and not after it.
    void preloadHTMLContent();
  }, []);
  // Each post starts afresh: nothing that was typed, opened or broken in one reaches the next.
  return <LoadedPost key={id} postId={id} onGone={onGone} />;
}

/**
 * Has one post for all its life. A query that is given another id asks while the next address is still
 * being drawn, and each answer makes that drawing begin again: the title would come last, not first.
 */
function LoadedPost({ postId, onGone }: { postId: number; onGone?: () => void }) {
  const { data: post, loading, error, refetch } = usePost({ postId });
  usePostPublishedSubscription({ postId });

  if (post?.deleted) return <GonePost reason="post_deleted" onGone={onGone} />;
  // A lost connection is no reason to take away what is there.
  if (!postId || isRefusal(error)) return <GonePost reason="err_removed" onGone={onGone} />;
  return (
    <ErrorBoundary>
      <PostView post={post} loading={loading} error={error} refetch={refetch} />
    </ErrorBoundary>
  );
}
