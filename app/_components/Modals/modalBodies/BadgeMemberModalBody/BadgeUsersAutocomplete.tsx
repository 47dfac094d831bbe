import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { type AvatarUser, UserAvatar } from 'app/_components/elements/UserAvatar';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { useRemoveBadgeFromUser } from 'app/vantor/hooks/badges/mutations/useRemoveBadgeFromUser';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useMemo, useState } from 'react';

interface BadgeUsersAutocompleteProps {
  memberCount: number;
  badgeId: number;
}

/** Searches among the holders of a badge, to take it back from those who are chosen. */
export function BadgeUsersAutocomplete({ memberCount, badgeId }: BadgeUsersAutocompleteProps) {
  const { translate } = useTranslation();
  const [holders, setHolders] = useState<SearchEntity[]>([]);
  const onlyHolders = useMemo(() => ({ badgeId }), [badgeId]);
  const controls = useRestoreFocus(holders.length);
  return (
    <div ref={controls}>
      <AsyncSearchAutoComplete
        multiple
        hideSelected
        padded
        type={SearchType.user}
        typeSpecificFilters={onlyHolders}
        label={translate('badge_members', { smart_count: memberCount })}
        placeholder={translate('badge_member_choose')}
        value={holders}
        onStateChange={setHolders}
      />
      {recordsOf('user', holders).map((user) => (
        <BadgeUser
          key={user.id}
          user={user}
          badgeId={badgeId}
          onRemove={(userId) =>
            setHolders((current) => current.filter(({ id }) => id !== `user-${userId}`))
          }
        />
      ))}
    </div>
  );
}

type BadgeHolder = AvatarUser & { id: number; displayName: string };

interface BadgeUserProps {
  user: BadgeHolder;
  badgeId: number;
  onRemove: (userId: number) => void;
}

function BadgeUser({ user, badgeId, onRemove }: BadgeUserProps) {
  const { translate } = useTranslation();
  const { removeBadgeFromUser, loading } = useRemoveBadgeFromUser({ badgeId, userId: user.id });
  const remove = async () => {
    const { data } = await removeBadgeFromUser();
    if (data?.removeBadgeFromUser) onRemove(user.id);
  };
  return (
    <Row>
      <UserAvatar user={user} size={32} />
      <T6 style={{ flex: 1, overflowWrap: 'anywhere' }}>{user.displayName}</T6>
      <Button
        tertiary
        center
        width="2.5rem"
        rightIcon={faTrashCan}
        title={translate('take_back_badge', { name: user.displayName })}
        loading={loading}
        onClick={remove}
      />
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  margin-bottom: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
