import { useTranslate } from 'app/_translate';
import { OpenPost } from 'app/_views/PostViews/OpenPost';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { LazyProfilePane } from 'app/_views/ProfileView/LazyProfilePane';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { Spinner } from 'lib/components/Loaders';
import { DashboardPage } from './DashbboardPages/DashboardPage';
import { detailsPaneOf } from './detailsPaneOf';
import { useRoomDashboardRouting } from './useRoomDashboardRouting';
import { useRoomMemberRouting } from './useRoomMemberRouting';
import { WrongRoomPostDetails } from './WrongRoomPostDetails';

/** A room's details pane: the post, member or dashboard page that the URL names. */
export function RoomPostsDetailsComponent() {
  const routing = usePostRouting();
  // With a query per post, the previous post never decides what is shown for the next.
  return <Details key={routing.postId} {...routing} />;
}

function Details({ roomId, postId, isValidPostId }: ReturnType<typeof usePostRouting>) {
  const { data: post, loading } = usePost({ postId: postId || 0 });
  const { isValidMemberId, userId } = useRoomMemberRouting();
  const { isValidPage } = useRoomDashboardRouting();
  const loadingText = useTranslate({ id: 'loading_post' });

  switch (detailsPaneOf({ roomId, isValidPostId, post, loading, isValidMemberId, isValidPage })) {
    case 'post':
      return <OpenPost />;
    case 'loadingPost':
      return <Spinner isRelative size={30} text={loadingText} />;
    case 'movedPost':
      return post && <WrongRoomPostDetails post={post} />;
    case 'member':
      return userId && <LazyProfilePane userId={userId} />;
    case 'dashboard':
      return <DashboardPage />;
    case 'empty':
      return null;
  }
}
