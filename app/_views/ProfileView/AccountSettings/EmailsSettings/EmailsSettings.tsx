import { Input } from 'app/_components/FormElements/Input';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { DefaultToast } from 'app/_components/ToastNotifications/DefaultToast';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isComposing } from 'app/_helpers/isComposing';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { useTranslation } from 'app/_translate/TranslationContext';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useAddNewEmail } from 'app/vantor/hooks/user/mutations/useAddNewEmail';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { styled } from 'lib/styling';
import { useRef } from 'react';
import { AddRow } from '../AddRow';
import { Section } from '../Section';
import { EmailRow } from './EmailRow';

export function EmailsSettings({ user: { id, emails } }: { user: Profile }) {
  const { translate } = useTranslation();
  return (
    <ShowHideWrapper id="profile-account-settings">
      <Section label={translate('additional_email_addresses')}>
        <NewAddress userId={id} />
        <Help>{translate('email_help')}</Help>
        {emails.length > 0 && (
          <Table>
            <thead>
              <tr>
                <th scope="col">{translate('email_addresses')}</th>
                <th scope="col">{translate('notify')}</th>
                <th scope="col">{translate('display')}</th>
                <th scope="col">{translate('remove')}</th>
              </tr>
            </thead>
            <tbody>
              {emails.map((email) => (
                <EmailRow key={email.id} email={email} userId={id} emailsLength={emails.length} />
              ))}
            </tbody>
          </Table>
        )}
      </Section>
    </ShowHideWrapper>
  );
}

function NewAddress({ userId }: { userId: number }) {
  const { addNewEmail, loading } = useAddNewEmail({ userId });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const [address, setAddress] = useUnsavedState(`new address of member ${userId}`, '');
  const errorText = useErrorText();
  const input = useRef<HTMLInputElement>(null);

  const showRefusal = (error: Error) => {
    markHandled(error);
    enqueueSnackbar(errorText(error), {
      content: (key, text) => <DefaultToast id={key} text={text} variant={ToastVariant.error} />,
    });
  };
  const add = () => {
    if (loading) return;
    // The button disappears with the text.
    input.current?.focus();
    // Unless the next one has been typed meanwhile.
    const clear = () => setAddress((latest) => (latest === address ? '' : latest));
    addNewEmail(address).then(clear, showRefusal);
  };

  return (
    <AddRow buttonText={isEmailAddress(address) && translate('email_add')} onAdd={add}>
      {loading && <SavingToast message={`${translate('adding_new_email')}...`} />}
      <Input
        inputRef={input}
        aria-label={translate('enter_email_address')}
        placeholder={translate('enter_email_address')}
        value={address}
        onChange={({ target }) => setAddress(target.value)}
        onKeyDown={({ key, nativeEvent }) => key === 'Enter' && !isComposing(nativeEvent) && add()}
      />
    </AddRow>
  );
}

const Help = styled.p`
  margin: 0 0.25rem 0.75rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.75rem;
  line-height: 1rem;
`;

const Table = styled.table`
  width: 100%;
  border-collapse: collapse;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.875rem;

  th,
  td {
    padding: 0.25rem;
    width: calc(100% / 7);
    text-align: right;
  }
  tr > :first-of-type {
    width: auto;
    text-align: left;
  }
  th {
    font-size: 0.75rem;
  }
  td {
    border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
  }
`;
