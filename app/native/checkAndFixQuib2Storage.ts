import { dropHeaderCache, setMainDomain } from 'app/_helpers/auth/utils';
import { isNative } from 'lib/bridge';
import { localStore } from 'lib/session/storage';

/** The text inside a value that was stored as JSON; nothing for a value that is plain already. */
function unquoted(value: string | null | undefined): string | undefined {
  if (!value?.includes('"')) return undefined;
  try {
    const text = JSON.parse(value);
    return typeof text === 'string' ? text : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Takes over what an earlier phone app left in local storage, where it kept its values as JSON. Runs
 * before anything reads the session. The server it used counts once, then the member's own choice.
 */
export function checkAndFixQuib2Storage() {
  const store = localStore();
  if (!isNative() || !store) return;
  const server = unquoted(store.getItem('quibMainUrl'));
  if (server) {
    void setMainDomain(server);
    store.removeItem('quibMainUrl');
  }
  for (const key of ['shared_key', 'session_key']) {
    const value = unquoted(store.getItem(key));
    if (value !== undefined) store.setItem(key, value);
  }
  dropHeaderCache();
}
