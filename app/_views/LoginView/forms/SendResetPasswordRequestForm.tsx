import { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { useSendResetPasswordRequest } from 'app/vantor/hooks/session/mutations/useSendResetPasswordRequest';
import { useAppSettings } from 'lib/ui';
import { useState } from 'react';
import { Form, SubmitButton, UsernameField } from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { FormDescription } from '../frame/FormDescription';
import { Link } from '../frame/Link';
import { useLongToast } from '../frame/useLongToast';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

/** Asks for a mail with a link to choose a new password. */
export default function SendResetPasswordRequestForm() {
  const { username } = useLoginContext();
  const { password_reset_override } = useAppSettings();
  const { sendResetPasswordRequest, loading } = useSendResetPasswordRequest();
  const [isSent, setSent] = useState(false);
  const showToast = useLongToast();

  async function submit() {
    if (password_reset_override) return void openExternalLink(password_reset_override);
    const { error } = await sendResetPasswordRequest({ username });
    if (!error) return setSent(true);
    showToast(error.message, ToastVariant.error);
    void history.push(loginRoutes.login);
  }

  return (
    <FormAuthContainer>
      <FormDescription aria-live="polite">
        <Translate id={isSent ? 'password_reset_complete' : 'enter_email_reset'} />
      </FormDescription>
      <Form onSubmit={submit}>
        {!isSent && (
          <>
            <UsernameField name="username" hint="login_msg_email_or_usr" />
            <SubmitButton label="login_send_pw_reset" isSending={loading} />
          </>
        )}
        <Link to={loginRoutes.login}>
          <Translate id={isSent ? 'return_to_login' : 'back_arrows'} />
        </Link>
      </Form>
    </FormAuthContainer>
  );
}
