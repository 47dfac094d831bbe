import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { lazy } from 'app/_helpers/lazy';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { Skeleton } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { Suspense } from 'react';
import { Link } from 'react-router-dom';

const DestinationPickers = lazy(() => import('./DestinationPickers'));

interface RegularPostRoomFolderViewProps {
  showPost: boolean;
  saved?: KnownPost | null;
}

/** The room and the folder that a post is in. */
export function RegularPostRoomFolderView({ showPost, saved }: RegularPostRoomFolderViewProps) {
  const { mode } = usePostContextState();
  if (mode !== PostMode.view) {
    return (
      <Suspense fallback={<Skeleton width="100%" height="4rem" />}>
        <DestinationPickers />
      </Suspense>
    );
  }
  if (!showPost) {
    return (
      <Placeholders>
        <Skeleton width="6rem" height="0.875rem" />
        <Skeleton width="6rem" height="0.875rem" />
      </Placeholders>
    );
  }
  const { room, folder } = saved ?? {};
  const roomPath = `/rooms/${room?.id}`;
  return (
    <Line>
      <Link to={roomPath}>{room?.name}</Link>
      <span aria-hidden> &gt; </span>
      <Link to={`${roomPath}?folder=${folder?.id}`}>{folder?.name}</Link>
    </Line>
  );
}

const Placeholders = styled.div`
  display: flex;
  gap: 1rem;
  padding: 0.1875rem 0;
`;

const Line = styled.div`
  color: ${brandTextColor('primary')};
  font-weight: 600;
  font-size: 0.875rem;
  line-height: 1.25rem;
  overflow-wrap: anywhere;

  a {
    color: inherit;
    text-decoration: none;
  }
  a:hover {
    text-decoration: underline;
  }
`;
