import { useQueryParams } from 'app/_helpers/hooks/useQueryParams';
import { forgetStoredResponses } from 'app/sw/responseStore';
import type { FormEvent } from 'react';
import { useLoginWithAuthTypeCheck } from '../hooks/useLoginWithAuthTypeCheck';
import { useLoginContext } from '../LoginContext';
import { DefaultLoginForm } from './DefaultLoginForm';
import { SingleButtonLoginForm } from './SingleButtonLoginForm';

/** Form to draw for each alternative version. */
const loginFormMap = { drell: SingleButtonLoginForm };

/** The sign-in form of this organisation. */
export function LoginForm() {
  const { username, formAlternativeVersion } = useLoginContext();
  const { ignoreAlternateVersion } = useQueryParams();
  const { loginWithAuthTypeCheck, error, loading, response } = useLoginWithAuthTypeCheck();

  const signIn = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const password = new FormData(event.currentTarget).get('password') as string | null;
    void forgetStoredResponses();
    void loginWithAuthTypeCheck({ username, password });
  };

  if (formAlternativeVersion && !ignoreAlternateVersion) {
    const Alternative = loginFormMap[formAlternativeVersion];
    return <Alternative />;
  }
  return (
    <DefaultLoginForm onSubmit={signIn} error={error} loading={loading} loginResponse={response} />
  );
}
