import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { styled, T6 } from 'lib/styling';

const AVATAR_SIZE = 24;

export function PrivatePostRecipients() {
  const recipients = usePostContextState().saved?.privatePostRecipients ?? [];
  return (
    <Row>
      {recipients.map((user) => (
        <Recipient key={user.id}>
          <span aria-hidden>
            <UserAvatar user={user} size={AVATAR_SIZE} />
          </span>
          <T6>{user.displayName}</T6>
        </Recipient>
      ))}
    </Row>
  );
}

const Row = styled.ul`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem 1rem;
  margin: 0;
  padding: 0;
  list-style: none;
`;

const Recipient = styled.li`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;
