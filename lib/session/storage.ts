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

/**
 * Stores a value for the app. Framed pages share local storage and may have filled it: then the
 * value is left out, and so is an older one, which would be wrong by now. A session still has its
 * cookies.
 */
export function store(place: Storage | undefined, key: string, value: string) {
  try {
    place?.removeItem(key);
    place?.setItem(key, value);
  } catch {
    // Full.
  }
}

export const supportsLocalStorage = () => Boolean(localStore());
