import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Translate, useTranslate } from 'app/_translate';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import { Button, ErrorBanner, useAppSettings } from 'lib/ui';
import type { FormEventHandler } from 'react';
import { FormAuthContainer } from '../frame/FormAuthContainer';
import { Link } from '../frame/Link';
import type { LoginResult } from '../hooks/useLogin';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';

interface DefaultLoginFormProps {
  onSubmit: FormEventHandler<HTMLFormElement>;
  error?: Error;
  loading: boolean;
  loginResponse?: LoginResult;
}

/** User name and password. */
export function DefaultLoginForm(props: DefaultLoginFormProps) {
  const { onSubmit, error, loading, loginResponse } = props;
  const { username, setUsername } = useLoginContext();
  const { hide_password_field } = useAppSettings();
  const usernameHint = useTranslate({ id: 'login_msg_email_or_usr' });
  const passwordHint = useTranslate({ id: 'login_password' });
  // Where the field is hidden, the server asks for the password of those who need one.
  const passwordWanted = useTranslate({ id: 'enter_password' });
  const hasPassword = !hide_password_field || error?.message === passwordWanted;

  return (
    <FormAuthContainer loginResponse={loginResponse} error={error}>
      <form onSubmit={onSubmit}>
        <Input
          required
          padded
          name="username"
          autoComplete="username"
          placeholder={usernameHint}
          value={username}
          onChange={(event) => setUsername(event.target.value)}
        />
        {hasPassword && (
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
          disabled={loading || loginResponse?.success}
        />
        {error && <ErrorBanner>{error.message}</ErrorBanner>}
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
