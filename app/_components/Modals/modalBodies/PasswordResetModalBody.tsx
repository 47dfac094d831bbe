/*
 * Asks for a new password twice and sets it for the given user. Submitting compares the two
 * entries first and sends the request only if they match. Success shows a message and closes the
 * dialog, while a refused reset shows a banner and keeps the entries.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { showProblem } from 'app/_helpers/showProblem';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useResetUserPassword } from 'app/vantor/hooks/user/mutations/useResetUserPassword';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { type FormEvent, type ReactNode, useRef, useState } from 'react';
import { Action, Actions, QuestionBody } from './actions';

interface PasswordResetProps {
  /**
   * Converted with Number before sending, so a string such as '42' works but must be numeric.
   */
  userId: number | string;
  closeModal: () => void;
}

/** Sets a member's password directly, without a mailed link. */
export default function PasswordResetModalBody({ userId, closeModal }: PasswordResetProps) {
  const { translate } = useTranslation();
  const { resetUserPassword, loading } = useResetUserPassword();
  const { enqueueSnackbar } = useSnackbar();
  const [error, setError] = useState<ReactNode>(null);
  const [newPassword, setNewPassword] = useState('');
  const [confirmedPassword, setConfirmedPassword] = useState('');
  // Holds back the mismatch message until the first submit, so that nobody is warned while still
  // typing the second entry.
  const [isCompared, setCompared] = useState(false);
  // Recomputed on each render. After a submit with 'abc' and 'abd', correcting the second entry to
  // 'abc' removes the message without another submit.
  const isMismatch = newPassword !== confirmedPassword;
  const confirmation = useRef<HTMLInputElement>(null);
  // Either entry alone counts as unsaved work.
  useUnsavedWork(Boolean(newPassword || confirmedPassword));

  async function submit(event: FormEvent) {
    // Without this, the browser would submit the form itself and reload the page.
    event.preventDefault();
    setCompared(true);
    // Leaves before the request and draws attention to the second field, whose message appears
    // through isCompared.
    if (isMismatch) return confirmation.current && showProblem(confirmation.current);
    const { data } = await resetUserPassword({ userId: Number(userId), password: newPassword });
    // A falsy result ends here, so neither the success message nor the closing follows.
    if (!data?.resetUserPassword) return setError(<Translate id="pass_error_reset" />);
    enqueueSnackbar(<Translate id="password_succesfully_updated" />);
    closeModal();
  }

  // Shared by both fields. The value new-password tells browsers and password managers not to fill
  // in a saved password.
  const password = { required: true, padded: true, type: 'password', autoComplete: 'new-password' };
  // The button has no click handler of its own; the work runs through the form's submit, which the
  // Enter key triggers too. It is disabled while an entry is empty or a request is running, which
  // prevents a second request.
  return (
    <QuestionBody>
      <form onSubmit={submit}>
        {error && <Banner>{error}</Banner>}
        <Input
          {...password}
          autoFocus
          label={<Translate id="new_password" />}
          value={newPassword}
          onChange={(event) => setNewPassword(event.target.value)}
        />
        <Input
          {...password}
          label={<Translate id="confirm_password" />}
          inputRef={confirmation}
          validationError={
            isCompared && isMismatch ? { message: translate('password_mismatch') } : null
          }
          value={confirmedPassword}
          onChange={(event) => setConfirmedPassword(event.target.value)}
        />
        <Actions>
          <Action
            text={<Translate id="create_password" />}
            rightIcon={faCheck}
            disabled={!newPassword || !confirmedPassword || loading}
          />
        </Actions>
      </form>
    </QuestionBody>
  );
}

const Banner = styled(ErrorBanner)`
  max-width: none;
  margin-bottom: 1rem;
`;
