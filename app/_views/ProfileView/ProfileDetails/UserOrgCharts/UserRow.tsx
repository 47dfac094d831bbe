import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { ProfileIcon } from 'app/_components/elements/ProfileIcon';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { useTranslate } from 'app/_translate';
import { useRemoveUserFromManagerInOrgCharts } from 'app/vantor/hooks/user/mutations/useRemoveUserFromManagerInOrgCharts';
import type { OrgChartUser } from 'app/vantor/hooks/user/query/useUserOrgCharts';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { ChartButton } from './ChartButton';

interface UserRowProps {
  user: OrgChartUser;
  editMode: boolean;
  /** The row is a manager of the member, not a direct report. */
  isManager?: boolean;
  /** The member whose chart is shown. */
  currentUserId: number;
  onRemoved: () => void;
}

/** A manager or a direct report. */
export function UserRow({ user, editMode, isManager, currentUserId, onRemoved }: UserRowProps) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  const { removeUserFromManagerInOrgCharts, loading } = useRemoveUserFromManagerInOrgCharts();
  const removeLabel = useTranslate({
    id: 'remove_named',
    extraProps: { name: user.displayName },
  });

  const remove = async () => {
    if (loading) return;
    await removeUserFromManagerInOrgCharts(
      isManager
        ? { userId: currentUserId, managerUserId: user.id }
        : { userId: user.id, managerUserId: currentUserId },
    );
    onRemoved();
  };

  return (
    <Row>
      <Person type="button" onClick={() => openUserProfileModal({ userId: user.id })}>
        <ProfileIcon aria-hidden user={user} size={32} />
        <Name>{user.displayName}</Name>
      </Person>
      {editMode && (
        <ChartButton
          type="button"
          aria-label={removeLabel}
          aria-disabled={loading}
          onClick={remove}
        >
          <Glyph icon={faTrashCan} />
        </ChartButton>
      )}
    </Row>
  );
}

const Row = styled.li`
  display: flex;
  align-items: center;
  gap: 0.25rem;
`;

const Person = styled(ChartButton)`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.625rem;
  padding: 0.25rem;
  color: inherit;
  font-weight: 600;
  text-align: start;
`;

const Name = styled.span`
  overflow-wrap: anywhere;
`;
