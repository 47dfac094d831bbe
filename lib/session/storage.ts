import { isNative } from 'lib/bridge';
import { ostel } from 'lib/ostel';

/** Session storage; undefined if access is blocked. */
export function sessionStore(): Storage | undefined {
  try {
    return window.sessionStorage ?? undefined;
  } catch {
    return undefined;
  }
}

/** Local storage, ignoring the organisation's per-tab session setting. */
export function anyLocalStore(): Storage | undefined {
  try {
    return window.localStorage ?? undefined;
  } catch {
    return undefined;
  }
}

/** Local storage; undefined if access is blocked or the organisation uses per-tab sessions. */
export function localStore(): Storage | undefined {
  const perTab = !isNative() && ostel().appSettings?.prefer_session_storage === 1;
  return perTab ? undefined : anyLocalStore();
}

export const supportsLocalStorage = () => Boolean(localStore());
