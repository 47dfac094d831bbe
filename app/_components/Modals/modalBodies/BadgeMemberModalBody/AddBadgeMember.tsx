import { faInfoCircle, faPlus } from '@fortawesome/free-solid-svg-icons';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Container } from 'app/_components/FormElements/Container';
import { TitleDescriptionTooltip } from 'app/_components/Tooltip/TooltipIndex';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { useAddBadgeToMultipleUsers } from 'app/vantor/hooks/badges/mutations/useAddBadgeToMultipleUsers';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Icon } from 'lib/components/Icon';
import { useState } from 'react';
import { Action, Actions, LeftAction } from '../actions';
import { UploadMembersCSVButton } from './UploadMembersCSVButton';
import { useShowAwards } from './useShowAwards';

const CSV_FORMAT =
  'You can use rows of either user_id or email, or both(comma separated):<br><br>user_id,email<br>[user_id],[registered_user_email]';

/** Awards a badge to members picked by hand or listed in a file. */
export function AddBadgeMember({ badgeId }: { badgeId: number }) {
  const { translate } = useTranslation();
  const [isAdding, setIsAdding] = useState(false);
  if (isAdding) return <MemberPicker badgeId={badgeId} onClose={() => setIsAdding(false)} />;
  return (
    <Actions style={{ justifyContent: 'flex-start', alignItems: 'center' }}>
      <Action
        text={translate('add_new_member')}
        rightIcon={faPlus}
        onClick={() => setIsAdding(true)}
      />
      <UploadMembersCSVButton badgeId={badgeId} />
      <TitleDescriptionTooltip title="Badges upload format" description={CSV_FORMAT}>
        <Icon icon={faInfoCircle} />
      </TitleDescriptionTooltip>
    </Actions>
  );
}

function MemberPicker({ badgeId, onClose }: { badgeId: number; onClose: () => void }) {
  const { translate } = useTranslation();
  const [members, setMembers] = useState<SearchEntity[]>([]);
  const { addBadgeToMultipleUsers, loading } = useAddBadgeToMultipleUsers();
  const showAwards = useShowAwards();
  const award = async () => {
    if (loading) return;
    const userIds = members.map(({ typeSpecificProps }) => Number(typeSpecificProps?.id));
    const { data } = await addBadgeToMultipleUsers({ userIds, badgeId, showInProfile: false });
    const result = data?.addBadgeToMultipleUsers;
    if (!result) return;
    onClose();
    showAwards(result);
  };
  return (
    <>
      <Container label={translate('award_badge_to_members')}>
        <AsyncSearchAutoComplete
          multiple
          type={SearchType.user}
          aria-label={translate('search_member')}
          placeholder={translate('search_member')}
          value={members}
          onStateChange={setMembers}
        />
      </Container>
      <Actions>
        <LeftAction tertiary text={translate('cancel')} onClick={onClose} />
        <Action text={translate('award_badge_to_members')} loading={loading} onClick={award} />
      </Actions>
    </>
  );
}
