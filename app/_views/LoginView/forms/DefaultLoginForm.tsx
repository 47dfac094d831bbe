import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Translate, useTranslate } from 'app/_translate';
import { clearCachedResponses } from 'app/sw/responseStore';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import { Button, useAppSettings } from 'lib/ui';
import { type FormEvent, useState } from 'react';
import { FormError } from '../frame/Form';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';
import { useLoginWithAuthTypeCheck } from '../hooks/useLoginWithAuthTypeCheck';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

/** User name and password. */
export function DefaultLoginForm() {
  const { username, setUsername } = useLoginContext();
  const { loginWithAuthTypeCheck, error, loading, response } = useLoginWithAuthTypeCheck();
  const { hide_password_field } = useAppSettings();
  const usernameHint = useTranslate({ id: 'login_msg_email_or_usr' });
  const passwordHint = useTranslate({ id: 'login_password' });
  // A hidden password field appears once the server says that this user needs a password. It then
  // stays, so that a mistyped password can be corrected.
  const passwordWanted = useTranslate({ id: 'enter_password' });
  const [isPasswordWanted, setPasswordWanted] = useState(!hide_password_field);
  if (!isPasswordWanted && error?.message === passwordWanted) setPasswordWanted(true);

  const signIn = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const password = new FormData(event.currentTarget).get('password') as string | null;
    void clearCachedResponses();
    void loginWithAuthTypeCheck({ username, password });
  };

  return (
    <FormAuthContainer loginResponse={response} error={error}>
      <form onSubmit={signIn}>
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
        <Button
          padded
          text={<Translate id="log_in" />}
          rightIcon={faChevronRight}
          disabled={loading || response?.success}
        />
        {error && <FormError error={error} />}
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
