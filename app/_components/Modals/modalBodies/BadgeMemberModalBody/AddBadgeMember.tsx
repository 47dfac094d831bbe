import { faInfoCircle, faPlus } from '@fortawesome/free-solid-svg-icons';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Container } from 'app/_components/FormElements/Container';
import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import { default as TitleDescriptionTooltip } from 'app/_components/Tooltip/TitleDescriptionTooltip';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { useAddBadgeToMultipleUsers } from 'app/vantor/hooks/badges/mutations/useAddBadgeToMultipleUsers';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { Action, Actions, CancelAction } from '../actions';
import { UploadMembersCSVButton } from './UploadMembersCSVButton';
import { useShowAwards } from './useShowAwards';

const NOBODY: SearchEntity[] = [];

/** Awards a badge to members picked by hand or listed in a file. */
export function AddBadgeMember({ badgeId }: { badgeId: number }) {
  const { translate } = useTranslation();
  const [isAdding, setIsAdding] = useState(false);
  const controls = useRestoreFocus(isAdding);
  return (
    <div ref={controls}>
      {isAdding ? (
        <MemberPicker badgeId={badgeId} onClose={() => setIsAdding(false)} />
      ) : (
        <Actions style={{ justifyContent: 'flex-start' }}>
          <Action
            text={translate('add_new_member')}
            rightIcon={faPlus}
            onClick={() => setIsAdding(true)}
          />
          <Upload>
            <UploadMembersCSVButton badgeId={badgeId} />
            <TitleDescriptionTooltip
              title={translate('badge_file_format')}
              description={translate('badge_file_format_explained')}
            >
              <Hint type="button" aria-label={translate('badge_file_format')}>
                <Icon icon={faInfoCircle} />
              </Hint>
            </TitleDescriptionTooltip>
          </Upload>
        </Actions>
      )}
    </div>
  );
}

function MemberPicker({ badgeId, onClose }: { badgeId: number; onClose: () => void }) {
  const { translate } = useTranslation();
  const [members, setMembers] = useUnsavedState(`new members of badge ${badgeId}`, NOBODY);
  const picked = useLatest(members);
  const isMounted = useIsMounted();
  const finishInputs = useFinishInputs();
  const { addBadgeToMultipleUsers, loading } = useAddBadgeToMultipleUsers();
  const showAwards = useShowAwards();
  const award = async () => {
    if (loading || !finishInputs()) return;
    const sent = picked.current;
    const userIds = sent.map(idOf);
    const { data } = await addBadgeToMultipleUsers({ userIds, badgeId, showInProfile: false });
    const result = data?.addBadgeToMultipleUsers;
    if (!result) return;
    const left = cleanSearchEntities(
      picked.current,
      sent.map(({ id }) => id),
    );
    // More have been picked meanwhile, or the form was closed, and perhaps opened again.
    if (left.length) setMembers(left);
    else if (isMounted()) onClose();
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
        <CancelAction onClick={onClose} />
        <Action text={translate('award_badge_to_members')} loading={loading} onClick={award} />
      </Actions>
    </>
  );
}

const Upload = styled.div`
  display: flex;
`;

const Hint = styled.button`
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  cursor: help;
`;
