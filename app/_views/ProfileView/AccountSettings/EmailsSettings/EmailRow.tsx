import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate, useTranslate } from 'app/_translate';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import type { MemberEmail } from 'app/vantor/hooks/user/mutations/optimisticEmails';
import { useDeleteEmail } from 'app/vantor/hooks/user/mutations/useDeleteEmail';
import { useMakeEmailPrimary } from 'app/vantor/hooks/user/mutations/useMakeEmailPrimary';
import { useSendEmailVerifyEmail } from 'app/vantor/hooks/user/mutations/useSendEmailVerifyEmail';
import { useToggleShowEmailInProfile } from 'app/vantor/hooks/user/mutations/useToggleShowEmailInProfile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { MouseEvent } from 'react';
import { useFocusSection } from '../Section';
import { RowButton } from './RowButton';
import { ValidateEmailButton } from './ValidateEmailButton';

interface AddressProps {
  address: string;
  userId: number;
}

interface EmailRowProps {
  email: MemberEmail;
  userId: number;
  emailsLength: number;
}

export function EmailRow({ email, userId, emailsLength }: EmailRowProps) {
  const { id, address, valid, primary, showInProfile } = email;
  const { makeEmailPrimary } = useMakeEmailPrimary({ userId });
  const { toggleShowEmailInProfile, loading } = useToggleShowEmailInProfile({ userId, email });
  const notifyLabel = useTranslate({ id: 'email_notify_label', extraProps: { email: address } });
  const displayLabel = useTranslate({ id: 'email_display_label', extraProps: { email: address } });
  const { isTeamAdmin } = useGetMyUserAdminLevel();
  const isRemovable = !primary && emailsLength > 1;

  return (
    <tr>
      <td>
        <Address>
          <Text>{address}</Text>
          {!valid && (
            <Buttons>
              <ResendButton address={address} userId={userId} />
              {isTeamAdmin && <ValidateEmailButton emailAddress={address} emailId={id} />}
            </Buttons>
          )}
        </Address>
      </td>
      <td>
        <End>
          <SwitchControl
            relative
            aria-label={notifyLabel}
            checked={primary}
            locked={!valid || !isRemovable}
            lockedAndDeselected={!primary}
            onChange={() => makeEmailPrimary(address)}
          />
        </End>
      </td>
      <td>
        <End>
          <SwitchControl
            relative
            aria-label={displayLabel}
            checked={showInProfile}
            locked={!valid}
            lockedAndDeselected={!showInProfile}
            loading={loading}
            onChange={toggleShowEmailInProfile}
          />
        </End>
      </td>
      <td>
        <End>{isRemovable && <RemoveButton address={address} userId={userId} />}</End>
      </td>
    </tr>
  );
}

function ResendButton({ address, userId }: AddressProps) {
  const { sendEmailVerifyEmail, loading } = useSendEmailVerifyEmail({ userId });
  const { enqueueSnackbar } = useSnackbar();
  const resend = async () => {
    if (loading) return;
    const { data } = await sendEmailVerifyEmail(address);
    if (data?.sendEmailVerifyEmail) enqueueSnackbar(<Translate id="email_verification_sent" />);
  };
  return <RowButton text={<Translate id="resend" />} onClick={resend} />;
}

function RemoveButton({ address, userId }: AddressProps) {
  const { deleteEmail } = useDeleteEmail({ userId });
  const { enqueueMessageOf } = useErrorSnackbar();
  const focusSection = useFocusSection();
  const label = useTranslate({ id: 'email_remove_label', extraProps: { email: address } });
  const remove = ({ detail }: MouseEvent) => {
    // The second click of a double click would hit the row that has moved up.
    if (detail > 1) return;
    focusSection();
    deleteEmail(address).catch((error: Error) => {
      markHandled(error);
      enqueueMessageOf(error);
    });
  };
  return (
    <Button tertiary width="auto" aria-label={label} rightIcon={faTrashCan} onClick={remove} />
  );
}

const Address = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem 0.75rem;
`;

const Text = styled.span`
  font-weight: 600;
  overflow-wrap: anywhere;
  user-select: text;
`;

const Buttons = styled.div`
  display: flex;
  gap: 0.25rem;
`;

const End = styled.div`
  display: flex;
  justify-content: flex-end;
`;
