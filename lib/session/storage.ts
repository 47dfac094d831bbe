import { isNative } from 'lib/bridge';
import { ostel } from 'lib/ostel';

/** Session storage, or nothing where the page may not use it. */
export function sessionStore(): Storage | undefined {
  try {
    return window.sessionStorage ?? undefined;
  } catch {
    return undefined;
  }
}

/** Local storage as such, whatever the organisation prefers. */
export function anyLocalStore(): Storage | undefined {
  try {
    return window.localStorage ?? undefined;
  } catch {
    return undefined;
  }
}

/** Local storage, or nothing where it is unusable or the organisation keeps sessions per tab. */
export function localStore(): Storage | undefined {
  const perTab = !isNative() && ostel().appSettings?.prefer_session_storage === 1;
  return perTab ? undefined : anyLocalStore();
}

export const supportsSessionStorage = () => Boolean(sessionStore());
export const supportsLocalStorage = () => Boolean(localStore());
