/*
 * Takes the token from the URL and the user name from the login context, and sets a new password
 * with them. A submit first checks the user name, then compares the two passwords, and only then
 * calls the server through `signIn`, which chains the reset and the sign-in. Several state flags
 * decide which help appears below the form, and a refused reset adds a button that mails a new
 * link.
 */
import { faCheck, faKey } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useHistory } from 'app/_helpers/history';
import { showProblem } from 'app/_helpers/showProblem';
import { Translate, useTranslate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { useResendPasswordLink } from 'app/vantor/hooks/session/mutations/useResendPasswordLink';
import {
  type ResetInput,
  useResetPassword,
} from 'app/vantor/hooks/session/mutations/useResetPassword';
import { isValidEmailUsername } from 'app/vantor/hooks/session/query/isValidEmailUsername';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { CONFIG } from 'lib/config';
import { styled, T4 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useRef, useState } from 'react';
import {
  type FieldReader,
  Form,
  NewPasswordField,
  SubmitButton,
  UsernameField,
} from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { useEnterApp } from '../frame/useEnterApp';
import { useSignInAfter } from '../hooks/useSignInAfter';
import { useLoginContext } from '../LoginContext';

/** Where a mailed password link leads: sets the password, then signs in with it. */
export default function NewPasswordForm() {
  const { username } = useLoginContext();
  // `LoginContextProvider` moves `pw_token` from the mailed link into this `token` parameter. A
  // missing one becomes ''.
  const token = new URLSearchParams(useHistory().location.search).get('token') ?? '';
  const { resetPassword, loading } = useResetPassword();
  const { resendPasswordLink, loading: isResending } = useResendPasswordLink();
  const enterApp = useEnterApp();
  const { enqueueSnackbar } = useSnackbar();
  const noConnection = useTranslate({ id: 'check_your_connection' });
  const mismatch = useTranslate({ id: 'password_mismatch' });
  const [error, setError] = useState<Error | null>(null);
  const [isMismatch, setMismatch] = useState(false);
  const confirmation = useRef<HTMLInputElement>(null);
  // Kept apart from the error itself, since the sign-in after a successful reset can fail too, and
  // a new link would not help then.
  const [isPwResetError, setPwResetError] = useState(false);
  const [isInvalidEmail, setInvalidEmail] = useState(false);

  // The first function does the reset; the second picks the credentials for the sign-in out of the
  // same input, leaving out the token.
  const signIn = useSignInAfter(
    async (input: ResetInput) => {
      const result = await resetPassword(input);
      // A reset without an answer says nothing about the link, so it does not offer a new one.
      setPwResetError(!result.success && !result.isUnanswered);
      return result;
    },
    ({ username, password }) => ({ username, password }),
  );

  async function submit(field: FieldReader) {
    setInvalidEmail(false);
    const isValid = await isValidEmailUsername(username);
    // `undefined` means that the check gave no result, which is not the same as `false`. It ends
    // the submit with a connection error before anything is sent.
    if (isValid === undefined) return setError(new Error(noConnection));
    setInvalidEmail(!isValid);

    const password = field('password');
    // Clears a connection error left by an earlier attempt, now that the check has answered.
    setError(null);
    const differs = password !== field('confirmPassword');
    setMismatch(differs);
    // Returns before `signIn.submit`, so a mistyped confirmation does not reach the server.
    if (differs) return confirmation.current && showProblem(confirmation.current);
    const { success } = await signIn.submit({ username, password, token });
    if (success) enterApp('/');
  }

  async function resend() {
    const result = await resendPasswordLink({ username });
    enqueueSnackbar(result.error?.message ?? <Translate id="expired_token_new_email_sent" />);
    // Hides the button once a mail is on its way. After a failure it stays, so the visitor can try
    // again.
    if (result.success) setPwResetError(false);
  }

  // The form's own error wins: a lost connection now matters more than the sign-in error of an
  // earlier attempt.
  const shownError = error ?? signIn.error;
  // The email help replaces both the banner and the resend button. A mismatch also hides the
  // banner, because it is already shown at the confirmation field.
  return (
    <FormAuthContainer>
      <Heading>
        <Translate id="password_reset_header" />
      </Heading>
      <Form onSubmit={submit}>
        <UsernameField name="email" hint="email" />
        <NewPasswordField name="password" hint="login_password" />
        <NewPasswordField
          name="confirmPassword"
          hint="login_confirm_password"
          inputRef={confirmation}
          validationError={isMismatch ? { message: mismatch } : null}
        />
        <SubmitButton
          label="create_password"
          isSending={loading || signIn.loading}
          disabled={signIn.response?.success}
        />
        {isInvalidEmail && <InvalidEmailHelp />}
        {!isInvalidEmail && !isMismatch && shownError && <FullWidthBanner error={shownError} />}
        {!isInvalidEmail && isPwResetError && (
          <Button
            secondary
            text={<Translate id="login_send_pw_reset" />}
            rightIcon={faKey}
            disabled={isResending}
            onClick={resend}
          />
        )}
      </Form>
    </FormAuthContainer>
  );
}

/**
 * Offers an external help page, as the address cannot be corrected by choosing another password.
 */
const InvalidEmailHelp = () => (
  <>
    <FullWidthBanner>
      <Translate id="invalid_email_error" />
    </FullWidthBanner>
    <Button
      secondary
      text={<Translate id="validate_email" />}
      rightIcon={faCheck}
      onClick={() => openExternalLink(CONFIG.emailValidationHelpUrl)}
    />
  </>
);

const Heading = styled(T4.withComponent('h2'))`
  margin: 0 0 1rem;
  text-align: center;
`;
