import type { History } from 'app/_helpers/history';
import { getBridge } from 'lib/bridge';
import { openOutside } from 'lib/openOutside';
import { toBaseUrl } from 'lib/session/mainDomain';
import { startTransition } from 'react';
import { keepUnasked, letPageGo, settleAllWork } from '../unsavedWork/unsavedWork';
import { deregisterDevice } from './deregisterDevice';
import { isOwnServer } from './isOwnServer';
import { type Launch, parseLaunchUrl, schemeOf } from './launchUrl';
import { type SessionKeys, sessionChanged } from './sessionChanged';
import { storeLaunchUrl } from './storedLaunchUrl';
import {
  appendParamToUrl,
  clearCookies,
  getMainDomain,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
  isOnServer,
  ORIGINAL_KEYS,
  reload,
  setCookie,
  setMainDomain,
} from './utils';

/** Launch callbacks: a sign-in screen passes the first three, the app root the rest. */
export interface LaunchListener {
  setError?: (error: Error) => void;
  setResponse?: (response: { success: true }) => void;
  setWait?: (wait: boolean) => void;
  history?: Pick<History, 'push'>;
  setLoggedIn?: (isLoggedIn: boolean) => void;
  /** Prompts a signed-in member before a session on `server` replaces the current one. */
  confirmSwitch?: (server: string) => Promise<boolean>;
}

const DELAY = 10;

/** Handles a custom-scheme URL (deep link) that opened the phone app. */
export function handleOpenURL({ url, ...listener }: LaunchListener & { url: string }) {
  const packageName = getBridge()?.buildInfo?.packageName;
  const launch = packageName && parseLaunchUrl(url, packageName);
  if (launch) setTimeout(() => void handleLaunch(launch, packageName, listener), DELAY);
}

async function handleLaunch(launch: Launch, packageName: string, listener: LaunchListener) {
  const { setError, setResponse, setWait, history, setLoggedIn } = listener;
  const signIn = setWait && setResponse && { setWait, setResponse };
  const isNew = hasNewSession(launch);
  const isSwitch = isNew && isLoggedIn() && !signIn;
  if (isSwitch) {
    const isAgreed = await listener.confirmSwitch?.(launch.server || getMainDomain());
    if (!isAgreed || !(await settleAllWork())) return;
  }

  const keys = keysOf(launch);
  if (launch.continuation) continueSignOn(launch.continuation, keys.shared_key);
  if (!keys.session_key || !keys.shared_key) {
    if (launch.errorMessage) setError?.(new Error(launch.errorMessage));
    return;
  }

  if (isSwitch) {
    await deregisterDevice();
    keepUnasked();
  }
  if (isNew) await adoptSession(keys, launch.server);
  if (signIn) {
    signIn.setWait(false);
    signIn.setResponse({ success: true });
  } else if (isSwitch) {
    // Reload to clear the previous member's state, of which nothing may be kept under the new session.
    // The stored URL is opened afterwards.
    storeLaunchUrl(`${schemeOf(packageName)}:/${launch.path}`);
    letPageGo();
    reload();
  } else {
    // One transition, so that the signed-in screens never render with a sign-in URL.
    startTransition(() => {
      setLoggedIn?.(true);
      void history?.push(launch.path);
    });
  }
}

/** The keys in the URL, else the stored ones. The two sources are never mixed. */
function keysOf({ sessionKey, sharedKey }: Launch): SessionKeys {
  if (sessionKey || sharedKey) return { session_key: sessionKey, shared_key: sharedKey };
  return { session_key: getSessionKey() || '', shared_key: getSharedKey() || '' };
}

/** Whether the URL carries a complete session that differs from the current one. */
function hasNewSession({ sessionKey, sharedKey, server }: Launch) {
  if (!sessionKey || !sharedKey) return false;
  const isElsewhere = Boolean(server) && !isOnServer(toBaseUrl(server), getMainDomain());
  return isElsewhere || sessionKey !== getSessionKey() || sharedKey !== getSharedKey();
}

async function adoptSession(keys: SessionKeys, server: string) {
  clearCookies(ORIGINAL_KEYS);
  if (server) await setMainDomain(server);
  await sessionChanged(keys);
}

/** Continues SSO in the system browser. Only the organisation's servers get the shared key. */
function continueSignOn(url: string, sharedKey: string) {
  if (!sharedKey) return setCookie('tmp-sso-redirect', url);
  const target = isOwnServer(url) ? appendParamToUrl(url, { shared_key: sharedKey }) : url;
  setTimeout(() => openOutside(target), DELAY);
}
