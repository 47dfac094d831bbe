import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { styled } from 'lib/styling';

interface UserDisplayNameProps {
  user: { id: number; displayName?: string | null };
}

/** A member's name, which opens the profile. */
export function UserDisplayName({ user: { id, displayName } }: UserDisplayNameProps) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <Name type="button" onClick={() => openUserProfileModal({ userId: id })}>
      {displayName}
    </Name>
  );
}

const Name = styled.button`
  min-height: 1.5rem;
  padding: 0;
  border: 0;
  background: none;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 700 1rem / 1.25rem ${({ theme }) => theme.font.family};
  text-align: left;
  overflow-wrap: anywhere;
  cursor: pointer;

  &:hover {
    text-decoration: underline;
  }
`;
