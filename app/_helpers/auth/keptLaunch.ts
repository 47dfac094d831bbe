import { sessionStore } from 'lib/session/storage';

/** The page itself writes here until the client is up. */
const KEY = 'urlFromHandleOpenUrl';

/** Puts a launch address aside for the next start of the client. */
export const keepLaunchAddress = (url: string) => sessionStore()?.setItem(KEY, url);

/** The address put aside, handed out once: it may carry keys that must not come back. */
export function takeLaunchAddress() {
  const url = sessionStore()?.getItem(KEY);
  sessionStore()?.removeItem(KEY);
  return url;
}
