import { ProfileIcon } from 'app/_components/elements/ProfileIcon';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { styled } from 'lib/styling';
import { PostTimestamps } from '../PostHeader/PostTimestamps';
import { UserDisplayName } from '../PostHeader/UserDisplayName';
import { CommentMoreButton } from './CommentMoreButton';

interface CommentHeaderProps {
  comment: PostComment;
  inner: boolean;
}

/** Who wrote a comment, and when. */
export function CommentHeader({
  comment,
  inner,
  bylineId,
}: CommentHeaderProps & { bylineId: string }) {
  const { user, createdTimestamp, editedTimestamp } = comment;
  return (
    <Row>
      <CommentProfileIcon comment={comment} inner={inner} />
      <Byline id={bylineId}>
        <UserDisplayName user={user} />
        <PostTimestamps createdTimestamp={createdTimestamp} editedTimestamp={editedTimestamp} />
      </Byline>
      <CommentMoreButton />
    </Row>
  );
}

/** The author's avatar on a square. A reply's square is stacked on a second one. */
const CommentProfileIcon = ({ comment, inner }: CommentHeaderProps) => (
  <Square inner={inner}>
    <ProfileIcon user={comment.user} size={24} />
  </Square>
);

const Row = styled.div`
  display: flex;
  align-items: flex-start;
  gap: 0.75rem;
  margin-bottom: 0.25rem;
`;

const Byline = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  align-items: flex-start;
  min-width: 0;
`;

const Square = styled('div', { shouldForwardProp: (name) => name !== 'inner' })<{ inner: boolean }>`
  display: grid;
  flex: none;
  place-items: center;
  margin: ${({ inner }) => (inner ? '0.75rem 0 0 0.5rem' : '0.5rem 0 0')};
  width: 2rem;
  height: 2rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  box-shadow: ${({ inner, theme }) => (inner ? `-0.5rem -0.5rem ${theme.color.neutral[200]}` : 'none')};
`;
