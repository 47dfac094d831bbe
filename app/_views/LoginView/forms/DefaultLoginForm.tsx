/*
 * Signs in with a user name and, where one is wanted, a password. The name is shared through the
 * login context, while the password stays in the DOM and is read from the form on submit. The
 * password field may be absent at first and appear after a server answer, so one sign-in can take
 * two submits. `useSecondEnter` links the two: the submit handler records what it sent, and the
 * hook compares that with the field once sending ends.
 */
import { Input } from 'app/_components/FormElements/Input';
import { wasInterrupted } from 'app/_helpers/auth/interruptedPath';
import { Translate, useTranslate } from 'app/_translate';
import { clearCachedResponses } from 'app/sw/responseStore';
import { isNative } from 'lib/bridge';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { type FormEvent, type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { SubmitButton } from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { FormDescription } from '../frame/FormDescription';
import { Link } from '../frame/Link';
import { useLoginWithAuthTypeCheck } from '../hooks/useLoginWithAuthTypeCheck';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

/**
 * Gives null while no password field is rendered, and '' when the field is there but empty.
 */
const passwordIn = (form: HTMLFormElement) => new FormData(form).get('password') as string | null;

/**
 * A quick typist sends the name alone, and the password while that is still being checked: nothing is
 * sent then, so that press is made up for as soon as the answer is in.
 */
function useSecondEnter(isSending: boolean) {
  const form = useRef<HTMLFormElement>(null);
  // The password of the latest attempt, written by the submit handler. It is a ref because a
  // change to it needs no new render.
  const sent = useRef<string>(null);
  const wasPressed = useRef(false);
  useEffect(() => {
    // Also covers the first run after mounting, when no key has been pressed yet.
    if (isSending || !wasPressed.current || !form.current) return;
    wasPressed.current = false;
    // Sends again only if the password has changed. With the name sent alone `sent` is null or '',
    // so a field that now holds "abc" is submitted; an unchanged one would just repeat the same
    // attempt. `requestSubmit` runs validation and `onSubmit`, which `submit` would skip.
    if (passwordIn(form.current) !== sent.current) form.current.requestSubmit();
  }, [isSending]);
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'Enter' && isSending) wasPressed.current = true;
  };
  return { form, sent, onKeyDown };
}

/** User name and password. */
export function DefaultLoginForm() {
  const { username, setUsername } = useLoginContext();
  const { loginWithAuthTypeCheck, error, response } = useLoginWithAuthTypeCheck();
  // The function is passed as an initialiser, so it is asked once and the notice stays put for as
  // long as the form is mounted.
  const [isInterrupted] = useState(wasInterrupted);
  const [isBeingChecked, setBeingChecked] = useState(false);
  const { hide_password_field } = useAppSettings();
  const usernameHint = useTranslate({ id: 'login_msg_email_or_usr' });
  const passwordHint = useTranslate({ id: 'login_password' });
  // A hidden password field appears once the server says that this user needs a password. It then
  // stays, so that a mistyped password can be corrected.
  const passwordWanted = useTranslate({ id: 'enter_password' });
  const [isPasswordWanted, setPasswordWanted] = useState(!hide_password_field);
  // Setting state during render is fine here because the first condition turns false at once,
  // which prevents a loop. The error is recognised by its translated text, so it must match the
  // `enter_password` message exactly.
  if (!isPasswordWanted && error?.message === passwordWanted) setPasswordWanted(true);

  // Stays true after a success, so the form cannot be sent again while the app is being entered.
  const isSending = isBeingChecked || Boolean(response?.success);
  const { form, sent, onKeyDown } = useSecondEnter(isSending);
  const signIn = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (isSending) return;
    const password = passwordIn(event.currentTarget);
    // Recorded before the request starts, so that text typed during the check counts as different.
    sent.current = password;
    void clearCachedResponses();
    setBeingChecked(true);
    // `finally` releases the form even if the call rejects.
    await loginWithAuthTypeCheck({ username, password }).finally(() => setBeingChecked(false));
  };

  return (
    <FormAuthContainer loginResponse={response} error={error}>
      {isInterrupted && (
        <FormDescription>
          <Translate id="session_ended" />
        </FormDescription>
      )}
      <form ref={form} onSubmit={signIn} onKeyDown={onKeyDown}>
        <Input
          required
          padded
          name="username"
          autoComplete="username"
          placeholder={usernameHint}
          value={username}
          onChange={(event) => setUsername(event.target.value)}
        />
        {isPasswordWanted && (
          <Input
            padded
            autoFocus={Boolean(hide_password_field)}
            type="password"
            name="password"
            autoComplete="current-password"
            placeholder={passwordHint}
          />
        )}
        <SubmitButton label="log_in" isSending={isSending} padded />
        {error && <FullWidthBanner error={error} />}
        <Links>
          <UnderlinedLink to={loginRoutes.sendResetPasswordRequest}>
            <Translate id="login_no_access" />
          </UnderlinedLink>
          {isNative() && (
            <Link to={loginRoutes.main}>
              <Translate id="back_arrows" />
            </Link>
          )}
        </Links>
      </form>
    </FormAuthContainer>
  );
}

const Links = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-top: 1rem;
`;

const UnderlinedLink = styled(Link)`
  text-decoration: underline;
`;
