import type { History } from 'app/_helpers/history';
import { deregisterDevice } from 'app/native/deregisterDevice';
import { getBridge } from 'lib/bridge';
import { openOutside } from 'lib/openOutside';
import { toBaseAddress } from 'lib/session/mainDomain';
import { startTransition } from 'react';
import { isOwnServer } from './isOwnServer';
import { keepLaunchAddress } from './keptLaunch';
import { type Launch, readLaunchAddress, schemeOf } from './launchAddress';
import { type SessionKeys, sessionChanged } from './sessionChanged';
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

/** Who wants to hear of a launch: a sign-in screen gives the first three, the app itself the others. */
export interface LaunchListener {
  setError?: (error: Error) => void;
  setResponse?: (response: { success: true }) => void;
  setWait?: (wait: boolean) => void;
  history?: Pick<History, 'push'>;
  setLoggedIn?: (isLoggedIn: boolean) => void;
  /** Asks a signed-in member before another session on `server` takes the place of the own one. */
  confirmSwitch?: (server: string) => Promise<boolean>;
}

const DELAY = 10;

/** Answers an address that opened the phone app by its custom scheme. */
export function handleOpenURL({ url, ...listener }: LaunchListener & { url: string }) {
  const packageName = getBridge()?.buildInfo?.packageName;
  const launch = packageName && readLaunchAddress(url, packageName);
  if (launch) setTimeout(() => void answer(launch, packageName, listener), DELAY);
}

async function answer(launch: Launch, packageName: string, listener: LaunchListener) {
  const { setError, setResponse, setWait, history, setLoggedIn } = listener;
  const signIn = setWait && setResponse && { setWait, setResponse };
  const isNew = bringsSession(launch);
  const isSwitch = isNew && isLoggedIn() && !signIn;
  if (isSwitch && !(await listener.confirmSwitch?.(launch.server || getMainDomain()))) return;

  const keys = keysOf(launch);
  if (launch.continuation) continueSignOn(launch.continuation, keys.shared_key);
  if (!keys.session_key || !keys.shared_key) {
    if (launch.errorMessage) setError?.(new Error(launch.errorMessage));
    return;
  }

  if (isSwitch) await deregisterDevice().catch(() => {});
  if (isNew) await takeSession(keys, launch.server);
  if (signIn) {
    signIn.setWait(false);
    signIn.setResponse({ success: true });
  } else if (isSwitch) {
    // A fresh start leaves nothing of the last member on the screen; it then opens the same address.
    keepLaunchAddress(`${schemeOf(packageName)}:/${launch.path}`);
    reload();
  } else {
    // In one transition: the signed-in screens must never see an address of the sign-in screens.
    startTransition(() => {
      setLoggedIn?.(true);
      void history?.push(launch.path);
    });
  }
}

/** The keys of the address, else the stored ones; half a session is none. */
function keysOf({ sessionKey, sharedKey }: Launch): SessionKeys {
  if (sessionKey || sharedKey) return { session_key: sessionKey, shared_key: sharedKey };
  return { session_key: getSessionKey() || '', shared_key: getSharedKey() || '' };
}

/** Whether the address carries a whole session that is not the one in use. */
function bringsSession({ sessionKey, sharedKey, server }: Launch) {
  if (!sessionKey || !sharedKey) return false;
  const isElsewhere = Boolean(server) && !isOnServer(toBaseAddress(server), getMainDomain());
  return isElsewhere || sessionKey !== getSessionKey() || sharedKey !== getSharedKey();
}

async function takeSession(keys: SessionKeys, server: string) {
  clearCookies(ORIGINAL_KEYS);
  if (server) await setMainDomain(server);
  await sessionChanged(keys);
}

/** Goes on in the system's browser. Only servers of the organisation get to see the shared key. */
function continueSignOn(address: string, sharedKey: string) {
  if (!sharedKey) return setCookie('tmp-sso-redirect', address);
  const target = isOwnServer(address)
    ? appendParamToUrl(address, { shared_key: sharedKey })
    : address;
  setTimeout(() => openOutside(target), DELAY);
}
