import { faInfo } from '@fortawesome/free-solid-svg-icons';
import Collapse from '@mui/material/Collapse';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { EmailInput } from './EmailInput';
import { useInviteUsersContext } from './InviteUsersContext';
import { type Invitee, isValid } from './invitees';

const accountRoleOptions = [
  { value: 'none', label: <Translate id="invite_role_member" /> },
  { value: 'team', label: <Translate id="invite_role_team" /> },
  { value: 'app', label: <Translate id="invite_role_app" /> },
] as const;

interface ExpandedInviteUserProps {
  inviteUser: Invitee;
  onRemove: () => void;
}

/** One person to invite. Once the address is valid, the row unfolds to ask for more. */
export function ExpandedInviteUser({ inviteUser, onRemove }: ExpandedInviteUserProps) {
  const { changeUser } = useInviteUsersContext();
  const { translate } = useTranslation();
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const { id, email, accountRole, firstName = '', lastName = '', isRoomOwner = false } = inviteUser;
  const isComplete = isValid(inviteUser);
  const change = (patch: Partial<Invitee>) => changeUser(id, patch);
  return (
    <Row isComplete={isComplete} aria-label={email || translate('email_address')}>
      <EmailInput inviteUser={inviteUser} onRemove={onRemove} />
      <Collapse in={isComplete} timeout={350} unmountOnExit>
        <Line>
          <Input
            aria-label={translate('first_name')}
            placeholder={translate('first_name')}
            value={firstName}
            onChange={({ target }) => change({ firstName: target.value })}
          />
          <Input
            aria-label={translate('last_name')}
            placeholder={translate('last_name')}
            value={lastName}
            onChange={({ target }) => change({ lastName: target.value })}
          />
        </Line>
        <Line>
          <Checkbox
            inlineLabel
            label={<Translate id="add_as_room_owner" />}
            checked={isRoomOwner}
            onChange={() => change({ isRoomOwner: !isRoomOwner })}
          />
          <InfoButton titleId="add_as_room_owner" textId="invite_room_owner_info" />
        </Line>
        {isAppAdmin && (
          <Line>
            <Select
              options={accountRoleOptions}
              value={accountRole}
              onPick={(picked) => {
                const role = accountRoleOptions.find(({ value }) => value === picked);
                if (role) change({ accountRole: role.value });
              }}
              SelectDisplayProps={{ 'aria-label': translate('account_role') }}
            />
            <InfoButton titleId="invite_account_role_info" textId="invite_account_role_info" />
          </Line>
        )}
      </Collapse>
    </Row>
  );
}

function InfoButton({ titleId, textId }: { titleId: PhraseId; textId: PhraseId }) {
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const explain = () =>
    openModal(
      ModalType.information,
      { title: translate(titleId) },
      { paragraphs: [translate(textId)] },
    );
  return (
    <SquareButton tertiary width="2.5rem" aria-label={translate(titleId)} onClick={explain}>
      <Icon icon={faInfo} />
    </SquareButton>
  );
}

const Row = styled('fieldset', { shouldForwardProp: (name) => name !== 'isComplete' })<{
  isComplete: boolean;
}>`
  margin: 0 -0.5rem 0.5rem;
  padding: 0.375rem;
  min-width: 0;
  border: 2px solid
    ${({ theme, isComplete }) => (isComplete ? theme.color.neutral[200] : 'transparent')};
  border-radius: 0.375rem;
`;

const Line = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-top: 0.5rem;
`;

const SquareButton = styled(Button)`
  flex: none;
  padding: 0;
`;
