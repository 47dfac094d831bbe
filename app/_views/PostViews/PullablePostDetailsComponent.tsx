import { usePostContextState } from 'app/_components/Post';
import { PullToRefetch } from 'app/_components/PullToRefetch';
import { PostDetailsContents } from './PostDetailsContents';
import { PostFloatingActions } from './PostFloatingActions';

/** A post with pull-to-refresh and floating actions. */
export function PullablePostDetailsComponent({ showFooter }: { showFooter: boolean }) {
  const { loading, refetchPost } = usePostContextState();
  return (
    <>
      <PullToRefetch isPullable={!loading} onRefresh={async () => refetchPost()}>
        <PostDetailsContents showFooter={showFooter} />
      </PullToRefetch>
      <PostFloatingActions />
    </>
  );
}
