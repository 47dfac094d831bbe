import { FailureBoundary } from 'app/_components/FailureBoundary';
import { preloadHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect } from 'react';
import { GonePost } from './GonePost';
import { PostView } from './PostView';

interface PostDetailsComponentProps {
  /** The post to show; defaults to the one in the URL. */
  postId?: number;
  /** Called on unmount. */
  onClose?: () => void;
  /** Called instead of redirecting when the post is deleted or inaccessible. */
  onGone?: () => void;
}

/** The full view of a post, updated live when others change it. */
export function PostDetailsComponent({ postId, onClose, onGone }: PostDetailsComponentProps) {
  const params = useRouteParams();
  const id = postId || parseId(params.postId ?? '');
  useEffect(() => onClose, [onClose]);
  useEffect(() => {
    // Load in parallel with the post query.
    void preloadHTMLContent();
  }, []);
  // The key resets all state (input, open menus, errors) when the post changes.
  return <LoadedPost key={id} postId={id} onGone={onGone} />;
}

/**
 * `postId` never changes for an instance. A query whose id changed would fetch during the route
 * transition, and each response would restart that render, delaying the title.
 */
function LoadedPost({ postId, onGone }: { postId: number; onGone?: () => void }) {
  const { data: post, loading, error, refetch } = usePost({ postId });
  usePostPublishedSubscription({ postId });

  if (post?.deleted) return <GonePost reason="post_deleted" onGone={onGone} />;
  // After any other failure the post stays open and offers a retry.
  if (!postId || isRecordRefused(error)) return <GonePost reason="err_removed" onGone={onGone} />;
  return (
    <FailureBoundary>
      <PostView post={post} loading={loading} error={error} refetch={refetch} />
    </FailureBoundary>
  );
}
