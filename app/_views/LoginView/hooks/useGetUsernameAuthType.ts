import { getWirecall } from 'app/_helpers/wirecall';
import { useState } from 'react';
import { useTrackExternalLoginFailure } from './useTrackExternalLoginFailure';

/** A user's authentication method. */
export interface AuthServer {
  type: string;
  settings?: {
    /** The phone app may show the sign-in page in its in-app browser. */
    webViewCapable?: unknown;
  };
}

interface LoginIdentity {
  username?: string;
  singleButtonSignOn?: 1;
}

/** Looks up the authentication method for a user name. */
export function useGetUsernameAuthType() {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error>();
  const { trackExternalLoginFailure } = useTrackExternalLoginFailure();

  async function getUsernameAuthType({
    username = '',
    singleButtonSignOn,
  }: LoginIdentity): Promise<AuthServer | undefined> {
    setLoading(true);
    setError(undefined);
    try {
      const response = await getWirecall().get<{ auth_servers?: Partial<AuthServer>[] }>(
        '/auth_servers/1/login.json',
        { params: singleButtonSignOn ? { singleButtonSignOn } : { usercheck: username } },
      );
      const { type = 'local', settings } = response.auth_servers?.[0] ?? {};
      return { type, settings };
    } catch (failure) {
      setError(failure as Error);
      const who = singleButtonSignOn ? {} : { username };
      trackExternalLoginFailure({ params: { ...who, error: String(failure) } });
      return undefined;
    } finally {
      setLoading(false);
    }
  }

  return { getUsernameAuthType, loading, error };
}
