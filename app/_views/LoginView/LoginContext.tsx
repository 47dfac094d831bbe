import { useHistory } from 'app/_helpers/history';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { isSignOut } from 'app/_helpers/inAppPath';
import type { AccessRequest } from 'app/vantor/hooks/session/mutations/useRequestAccess';
import { useAppSettings } from 'lib/ui';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
} from 'react';
import type { Path } from 'react-router-dom';
import { isLoginPath, loginRoutes } from './loginRoutes';
import { type FormVersion, formVersionOf } from './versionMap';

interface LoginContextValue {
  /** The typed user name, preserved when switching between forms. */
  username: string;
  setUsername: (username: string) => void;
  /** The token of a password-reset link, until the redirect to the reset form. */
  token: string | null;
  formAlternativeVersion: FormVersion | undefined;
  /** The path that was requested before signing in. */
  savedRedirect: string;
  /** A sign-in is pending at an identity provider. */
  wait: boolean;
  setWait: (wait: boolean) => void;
  /** The input of a failed join or access request, for when the visitor returns to the form. */
  unsent: Partial<AccessRequest>;
  setUnsent: (unsent: Partial<AccessRequest>) => void;
}

const LoginContext = createContext<LoginContextValue | null>(null);

/** The address to return to. Saved during render, before the sign-in redirect replaces it. */
function useSavedRedirect({ pathname, search }: Path) {
  const [saved, setSaved] = useState('/');
  // The start page's query is for the sign-in itself.
  const requested = isSignOut(pathname) || pathname === '/' ? '/' : pathname + search;
  if (isLoginPath(pathname) || requested === saved) return saved;
  setSaved(requested);
  return requested;
}

/** The user name, prefilled from the URL or from the lookup of the organisation's server. */
function useUsername(fromUrl: string | null) {
  const [username, setUsername] = useState(fromUrl ?? '');
  const [handedOver, setHandedOver] = useLocalStorage(LocalStorageKey.tempUsername, '');
  const takeOver = useEffectEvent(() => {
    if (!handedOver || handedOver === username) return;
    setUsername(handedOver);
    setHandedOver('');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must not re-run on typing
  useEffect(() => takeOver(), [handedOver]);
  return [username, setUsername] as const;
}

/** State shared by all sign-in forms. */
export function LoginContextProvider({ children }: { children: ReactNode }) {
  const { location, replace } = useHistory();
  const query = useMemo(() => new URLSearchParams(location.search), [location.search]);
  const token = query.get('pw_token');
  const [username, setUsername] = useUsername(query.get('username'));
  const savedRedirect = useSavedRedirect(location);
  const { quibp_id } = useAppSettings();
  const formAlternativeVersion = formVersionOf(quibp_id);
  const [wait, setWait] = useState(false);
  const [unsent, setUnsent] = useState<Partial<AccessRequest>>({});

  useEffect(() => {
    if (!token) return;
    const name = encodeURIComponent(query.get('username') ?? '');
    void replace(`${loginRoutes.newPassword}?token=${encodeURIComponent(token)}&username=${name}`);
  }, [token, query, replace]);

  const value = useMemo(
    () => ({
      username,
      setUsername,
      token,
      formAlternativeVersion,
      savedRedirect,
      wait,
      setWait,
      unsent,
      setUnsent,
    }),
    [username, setUsername, token, formAlternativeVersion, savedRedirect, wait, unsent],
  );
  return <LoginContext value={value}>{children}</LoginContext>;
}

export function useLoginContext() {
  const value = useContext(LoginContext);
  if (!value) throw new Error('LoginContextProvider is missing above this component');
  return value;
}
