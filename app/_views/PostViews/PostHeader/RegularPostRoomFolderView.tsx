import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { Skeleton } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { wordsIn } from 'lib/theme/readableOn';
import { Link } from 'react-router-dom';

interface RegularPostRoomFolderViewProps {
  showPost: boolean;
  saved?: KnownPost | null;
}

/** The room and the folder that a post is in. */
export function RegularPostRoomFolderView({ showPost, saved }: RegularPostRoomFolderViewProps) {
  const { room, folder } = saved ?? {};
  const roomAddress = `/rooms/${room?.id}`;
  return (
    <Row>
      {showPost ? <Link to={roomAddress}>{room?.name}</Link> : <Name />}
      <span aria-hidden>&gt;</span>
      {showPost ? <Link to={`${roomAddress}?folder=${folder?.id}`}>{folder?.name}</Link> : <Name />}
    </Row>
  );
}

const Name = () => <Skeleton width="6rem" height="0.875rem" />;

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0 0.5rem;
  color: ${wordsIn('primary')};
  font-weight: 600;
  font-size: 0.875rem;
  line-height: 1.25rem;

  a {
    color: inherit;
    overflow-wrap: anywhere;
    text-decoration: none;
  }
  a:hover {
    text-decoration: underline;
  }
`;
