import { dropHeaderCache, setMainDomain } from 'app/_helpers/auth/utils';
import { isNative } from 'lib/bridge';
import { localStore } from 'lib/session/storage';

/** Unwraps a JSON-encoded string. Undefined for any other value. */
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
 * Migrates the legacy phone app's JSON-encoded local storage values. Must run before anything reads
 * the session. Its server URL is imported only once, so that it can't override a later choice.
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
