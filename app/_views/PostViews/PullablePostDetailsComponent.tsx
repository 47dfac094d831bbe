import { usePostContextState } from 'app/_components/Post';
import { PullToRefetch } from 'app/_components/PullToRefetch';
import { PostDetailsContents } from './PostDetailsContents';

/** A post that a finger can pull down to load it anew. */
export function PullablePostDetailsComponent({ showFooter }: { showFooter: boolean }) {
  const { loading, refetchPost } = usePostContextState();
  return (
    <PullToRefetch isPullable={!loading} onRefresh={async () => refetchPost()}>
      <PostDetailsContents showFooter={showFooter} />
    </PullToRefetch>
  );
}
