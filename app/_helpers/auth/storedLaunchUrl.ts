import { sessionStore, store } from 'lib/session/storage';

/** The HTML page also writes to this key, for launches that arrive before the client has loaded. */
const KEY = 'urlFromHandleOpenUrl';

/** Stores a launch URL for the next start of the client. */
export const storeLaunchUrl = (url: string) => store(sessionStore(), KEY, url);

/** Returns the stored URL and removes it: it may carry session keys that must not be reused. */
export function takeStoredLaunchUrl() {
  const url = sessionStore()?.getItem(KEY);
  sessionStore()?.removeItem(KEY);
  return url;
}
