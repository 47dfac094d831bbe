/*
 * Registers a visitor and signs them in through `useJoinAndAutoLogIn`. A success enters the app,
 * and a sign-in that continues elsewhere leaves the page as it is. A refused attempt stores the
 * email address in the shared `unsent` state, then moves to the sign-in form and shows the reason
 * there as a toast. The address fills this form in again when the visitor returns.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { CONFIG } from 'lib/config';
import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import type { MouseEvent } from 'react';
import { Field, type FieldReader, Form, NewPasswordField, SubmitButton } from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';
import { useEnterApp } from '../frame/useEnterApp';
import { useLongToast } from '../frame/useLongToast';
import { useJoinAndAutoLogIn } from '../hooks/useJoinAndAutoLogIn';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

/**
 * Stops the browser from following the `href` itself, which could replace the half-filled form
 * with the terms page.
 */
function openTerms(event: MouseEvent) {
  event.preventDefault();
  openExternalLink(CONFIG.termsUrl);
}

/** Creates an account from an email address and a password. */
export default function JoinForm() {
  const { unsent, setUnsent } = useLoginContext();
  const { joinAndAutoLogIn, loading, error } = useJoinAndAutoLogIn();
  const enterApp = useEnterApp();
  const showToast = useLongToast();

  // There are four outcomes: success enters the app; no error, or one marked `isUnanswered`, keeps
  // the visitor here; any other error leads to the sign-in form.
  async function submit(field: FieldReader) {
    const email = field('email');
    const result = await joinAndAutoLogIn({
      email,
      password: field('password'),
      confirmPassword: field('confirmPassword'),
    });
    if (result.success) return enterApp('/');
    // Without an error, the sign-in continues at an identity provider.
    if (!result.error || result.isUnanswered) return;
    // Keeps a name or message left by the access form and replaces just the email address. The
    // passwords are deliberately not part of it, so they have to be typed again.
    setUnsent({ ...unsent, email });
    void history.push(loginRoutes.login);
    // The toast carries the reason, because the banner below disappears along with this form.
    showToast(result.error.message, ToastVariant.error);
  }

  return (
    <FormAuthContainer>
      <Form onSubmit={submit}>
        <Field
          type="email"
          name="email"
          hint="email"
          autoComplete="email"
          defaultValue={unsent.email}
        />
        <NewPasswordField
          name="password"
          hint="create_new_password"
          label={<Translate id="welcome_msg" />}
        />
        <NewPasswordField name="confirmPassword" hint="login_confirm_password" />
        <Checkbox
          required
          inlineLabel
          name="terms"
          label={
            <>
              <Translate id="agree_terms" />{' '}
              <Terms href={CONFIG.termsUrl} onClick={openTerms}>
                <Translate id="terms" />
              </Terms>
            </>
          }
        />
        <SubmitButton label="join_now" isSending={loading} />
        {error && <FullWidthBanner error={error} />}
        <Link goBack>
          <Translate id="back_arrows" />
        </Link>
      </Form>
    </FormAuthContainer>
  );
}

const Terms = styled.a`
  color: ${({ theme: { color } }) => readableOn(color.neutral[100], color.primary)};
  text-decoration: underline;
`;
