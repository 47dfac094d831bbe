/*
 * Lets a pull refetch the post and its comments together. The post is refetched through its
 * context, the comments through a flag passed down to the contents.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PullToRefetch } from 'app/_components/PullToRefetch/PullToRefetch';
import { useEffect, useState } from 'react';
import { PostDetailsContents } from './PostDetailsContents';
import { PostFloatingActions } from './PostFloatingActions';

/** A post with pull-to-refresh and floating actions. */
export function PullablePostDetailsComponent({ showFooter }: { showFooter: boolean }) {
  const { loading, refetchPost } = usePostContextState();
  // True for one render after each pull.
  const [refetchComments, setRefetchComments] = useState(false);
  useEffect(() => {
    // Back to false, so that the next pull is a change again and the comments notice it.
    if (refetchComments) setRefetchComments(false);
  }, [refetchComments]);
  const refresh = async () => {
    // Set before the await, so the comments need not wait for the post.
    setRefetchComments(true);
    await refetchPost();
  };
  return (
    <>
      <PullToRefetch isPullable={!loading} onRefresh={refresh}>
        <PostDetailsContents showFooter={showFooter} refetchComments={refetchComments} />
      </PullToRefetch>
      <PostFloatingActions />
    </>
  );
}
