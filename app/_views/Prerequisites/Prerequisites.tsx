import { savedValue } from 'app/_components/Post/PostContext/savedValue';
import { Translate } from 'app/_translate';
import { PrerequisitesPostList } from 'app/_views/ListViews/PrerequisitesPostList';
import { OpenPost } from 'app/_views/PostViews/OpenPost';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { WrongRoomPostDetails } from 'app/_views/RoomViews/WrongRoomPostDetails';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { SplitPane } from 'app/navigation/SplitPane/SplitPane';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { Spinner } from 'lib/components/Loaders';

/** The posts that satisfy one prerequisite, with the chosen post beside them. */
export default function Prerequisites() {
  const { isValidPostId, postId } = usePostRouting();
  return (
    <SplitPane
      listComponent={<PrerequisitesPostList />}
      detailsComponent={
        isValidPostId && <PrerequisitesDetailsComponent key={postId} postId={postId} />
      }
    />
  );
}

function PrerequisitesDetailsComponent({ postId }: { postId: number }) {
  const { altPostId = '' } = useRouteParams();
  const { data: post, loading, error } = usePost({ postId });
  // A post may carry several ids, separated by commas.
  const stored = String(savedValue(post, 'alt_post_id') ?? '');
  const isListed = [stored, ...stored.split(',').map((id) => id.trim())].includes(altPostId);

  // The post view also explains a failure, and offers a retry.
  if (isListed || error) return <OpenPost />;
  if (loading) return <Spinner isRelative size={30} text={<Translate id="loading_post" />} />;
  return post && !post.deleted && <WrongRoomPostDetails post={post} />;
}
