import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { useHandleOpenURL } from 'app/_helpers/auth/useHandleOpenUrl';
import {
  clearCookies,
  getCookie,
  getMainDomain,
  isLoggedIn,
  ORIGINAL_KEYS,
} from 'app/_helpers/auth/utils';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { isNative } from 'lib/bridge';
import { isUnanswered, READ_TIME_LIMIT } from 'lib/http';
import { useEffect, useState } from 'react';
import { useLoginContext } from '../LoginContext';
import { encodeParamsToURL } from '../singleSignOn/encodeParamsToURL';
import { openExternalSSOWindow, openInAppSSOWindow } from '../singleSignOn/windows';
import type { AuthServer } from './useGetUsernameAuthType';
import { useTrackExternalLoginFailure } from './useTrackExternalLoginFailure';

export type Credentials = { username: string; password: string | null } | { singleButtonSignOn: 1 };

export interface LoginResult {
  success: boolean;
  /** Where the server wants the member to start. */
  redirect?: string;
  error?: Error;
  /** Whether the server has said nothing about the password. */
  isUnanswered?: boolean;
}

interface PasswordResponse {
  auth_info?: Partial<SessionKeys> & { redirect_url?: string };
  /** Why the sign-in was rejected. */
  params?: { error_msg?: string };
}

/** Auth types that sign in on the server's own page. All others send a password. */
const SSO_AUTH_TYPES = [
  'saml20sp',
  'saml20redirect',
  'adfsredirect',
  'adfspassthrough',
  'offsite',
  'googleoauth2',
];

/** The cookie in which the server's sign-in page leaves a message, such as why sign-in failed. */
const INFO_MESSAGE = 'tmp-info_message';

function errorLeftByServer() {
  const message = getCookie(INFO_MESSAGE);
  return message ? new Error(message) : undefined;
}

/** The password must never end up in the URL. */
function singleSignOnUrl(credentials: Credentials) {
  const { password: _, ...who } = { password: null, ...credentials };
  return `${getMainDomain()}/login?${encodeParamsToURL({ method: 'POST', ...who })}`;
}

/** Signs in a user whose authentication method is already known. */
export function useLogin() {
  const { wait, setWait } = useLoginContext();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(errorLeftByServer);
  const [response, setResponse] = useState<LoginResult>();
  const defaultMessage = useTranslate({ id: 'login_error_message' });
  const pageFailed = useTranslate({ id: 'external_sign_in_failed' });
  const { trackExternalLoginFailure } = useTrackExternalLoginFailure();
  const isMounted = useIsMounted();
  // The message is in state by now. Clear it, so that it doesn't show for the next attempt.
  useEffect(() => clearCookies([INFO_MESSAGE]), []);
  useHandleOpenURL({ setError, setResponse, setWait });

  function finish(result: LoginResult) {
    setLoading(false);
    setError(result.error);
    setResponse(result);
    return result;
  }

  function goToProvider(credentials: Credentials, { settings }: AuthServer) {
    const url = singleSignOnUrl(credentials);
    const result = finish({ success: false });
    if (isNative()) {
      const ssoAuthNativeUrl = `${url}&brivellNativeLogin=yes`;
      const onFailure = () => setError(new Error(pageFailed));
      if (settings?.webViewCapable) {
        openInAppSSOWindow({ ssoAuthNativeUrl, setResponse, setWait, onFailure });
      } else {
        openExternalSSOWindow({ ssoAuthNativeUrl, onFailure });
      }
    } else {
      window.location.assign(url);
      const error = errorLeftByServer();
      clearCookies([INFO_MESSAGE]);
      if (error) return finish({ success: false, error });
    }
    setWait(true);
    return result;
  }

  async function login({
    credentials,
    authServer,
  }: {
    credentials: Credentials;
    /** Undefined if the lookup failed. */
    authServer: AuthServer | undefined;
  }): Promise<LoginResult> {
    setLoading(true);
    setError(undefined);
    if (authServer && SSO_AUTH_TYPES.includes(authServer.type)) {
      return goToProvider(credentials, authServer);
    }

    // A sign-in can be repeated, so it needn't wait as long as other writes.
    const body =
      authServer &&
      (await getWirecall()
        .post<PasswordResponse>('/login.json', credentials, { timeLimit: READ_TIME_LIMIT })
        .catch((failure: unknown) =>
          isUnanswered(failure) ? undefined : ({} as PasswordResponse),
        ));
    if (!isMounted()) return { success: false };

    const { session_key, shared_key, redirect_url } = body?.auth_info ?? {};
    if (session_key && shared_key) {
      // A password link can sign in over a session that acts as another member.
      clearCookies(ORIGINAL_KEYS);
      await sessionChanged({ session_key, shared_key });
      // False if the browser blocks storage for this site and the keys weren't saved.
      if (isLoggedIn()) return finish({ success: true, redirect: redirect_url });
    }

    const reason = body?.params?.error_msg;
    const loginError = reason
      ? new Error(reason)
      : (errorLeftByServer() ?? new Error(defaultMessage));
    clearCookies([INFO_MESSAGE]);
    trackExternalLoginFailure({ params: { error: String(loginError) } });
    return finish({ success: false, error: loginError, isUnanswered: !body });
  }

  return { login, loading, error, wait, response };
}
