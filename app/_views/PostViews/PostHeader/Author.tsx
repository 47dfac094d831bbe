import { faUserCircle } from '@fortawesome/free-solid-svg-icons';
import { ProfileIcon } from 'app/_components/elements/ProfileIcon';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { Glyph } from 'lib/components/Glyph';
import { Skeleton } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { PostTimestamps } from './PostTimestamps';
import { UserDisplayName } from './UserDisplayName';

const AVATAR_SIZE = 40;

/** Who wrote a post, and when. */
export function Author({ post }: { post: KnownPost | null }) {
  const user = post?.user;
  return (
    <Row>
      {user ? (
        <ProfileIcon user={user} size={AVATAR_SIZE} />
      ) : (
        <AvatarPlaceholder icon={faUserCircle} />
      )}
      <Lines>
        {user ? <UserDisplayName user={user} /> : <Skeleton width="10rem" height="0.875rem" />}
        {post?.createdTimestamp ? (
          <PostTimestamps
            createdTimestamp={post.createdTimestamp}
            editedTimestamp={post.editedTimestamp}
          />
        ) : (
          <Skeleton width="13rem" height="0.75rem" />
        )}
      </Lines>
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  flex: 1;
  gap: 0.75rem;
  min-width: 0;
`;

const AvatarPlaceholder = styled(Glyph)`
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
  color: ${brandTextColor('primary')};
`;

/** The name and the time are buttons, together a little higher than the avatar. */
const Lines = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  align-items: flex-start;
  justify-content: space-around;
  margin: -0.25rem 0;
  min-width: 0;
`;
