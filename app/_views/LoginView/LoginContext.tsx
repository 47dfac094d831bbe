import { useHistory } from 'app/_helpers/history';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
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
import { isLoginPath, loginRoutes } from './loginRoutes';
import { type FormVersion, formVersionOf } from './versionMap';

interface LoginContextValue {
  /** Typed so far; it survives moves between the forms. */
  username: string;
  setUsername: (username: string) => void;
  /** From a password-reset link that has not been followed to its form yet. */
  token: string | null;
  formAlternativeVersion: FormVersion | undefined;
  /** The address that was asked for before signing in. */
  savedRedirect: string;
  /** A sign-in is under way at an identity provider. */
  wait: boolean;
  setWait: (wait: boolean) => void;
}

const LoginContext = createContext<LoginContextValue | null>(null);

/** The address to return to, remembered as soon as it is drawn: soon after, the start screen's stands there. */
function useSavedRedirect(path: string) {
  const [saved, setSaved] = useState('/');
  const asked = path === '/logout' ? '/' : path;
  if (isLoginPath(path) || asked === saved) return saved;
  setSaved(asked);
  return asked;
}

/** The user name, begun by a link or by the search for the organisation's server. */
function useUsername(fromAddress: string | null) {
  const [username, setUsername] = useState(fromAddress ?? '');
  const [handedOver, setHandedOver] = useLocalStorage(LocalStorageKey.tempUsername, '');
  const takeOver = useEffectEvent(() => {
    if (!handedOver || handedOver === username) return;
    setUsername(handedOver);
    setHandedOver('');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new entry counts; typing must not bring it back
  useEffect(() => takeOver(), [handedOver]);
  return [username, setUsername] as const;
}

/** What all sign-in forms share. */
export function LoginContextProvider({ children }: { children: ReactNode }) {
  const { location, replace } = useHistory();
  const query = useMemo(() => new URLSearchParams(location.search), [location.search]);
  const token = query.get('pw_token');
  const [username, setUsername] = useUsername(query.get('username'));
  const savedRedirect = useSavedRedirect(location.pathname);
  const { quibp_id } = useAppSettings();
  const formAlternativeVersion = formVersionOf(quibp_id);
  const [wait, setWait] = useState(false);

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
    }),
    [username, setUsername, token, formAlternativeVersion, savedRedirect, wait],
  );
  return <LoginContext value={value}>{children}</LoginContext>;
}

export function useLoginContext() {
  const value = useContext(LoginContext);
  if (!value) throw new Error('LoginContextProvider is missing above this component');
  return value;
}
