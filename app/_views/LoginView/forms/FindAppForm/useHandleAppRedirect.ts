/*
 * In a browser the move is a navigation with the user name in the query; in the native app the
 * server is stored and the client reloads.
 */
import { history } from 'app/_helpers/history';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import type { FoundApp } from 'app/vantor/hooks/session/query/useFindMyApp';
import { isNative } from 'lib/bridge';
import { setMainDomain, toBaseUrl } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';
import type { SyntheticEvent } from 'react';
import { useLoginContext } from '../../LoginContext';
import { loginRoutes } from '../../loginRoutes';

/** Moves the client to an organisation's server, taking the typed user name along. */
export function useHandleAppRedirect() {
  const { username } = useLoginContext();
  const [, setTempUsername] = useLocalStorage(LocalStorageKey.tempUsername, '');

  // `event` is absent when the move starts without a click.
  async function redirectApp({ event, domain }: { event?: SyntheticEvent; domain: FoundApp }) {
    event?.preventDefault();
    if (!isNative()) {
      const server = toBaseUrl(domain.domain_name);
      return window.location.assign(`${server}?username=${encodeURIComponent(username)}`);
    }
    await setMainDomain(domain.domain_name);
    // A reload drops the state in memory, so the name goes through local storage, where
    // `LoginContextProvider` picks it up.
    setTempUsername(username);
    await history.replace(loginRoutes.login);
    reload();
  }

  return { redirectApp };
}
