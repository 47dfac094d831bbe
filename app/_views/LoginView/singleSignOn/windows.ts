import { schemeOf } from 'app/_helpers/auth/launchUrl';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getSessionKey } from 'app/_helpers/auth/utils';
import { getBridge, IN_APP_BROWSER_CHANNEL } from 'lib/bridge';
import { ostel } from 'lib/ostel';
import type { LoginResult } from '../hooks/useLogin';

interface Attempt {
  /** The URL of the server's sign-in page, flagged as coming from the phone app. */
  ssoAuthNativeUrl: string;
  /** The sign-in page didn't open, or was closed before the end. */
  onFailure: () => void;
}

interface InAppAttempt extends Attempt {
  setResponse: (response: LoginResult) => void;
  setWait: (wait: boolean) => void;
}

const optionText = (options: Record<string, string>) =>
  Object.entries(options)
    .map((option) => option.join('='))
    .join(',');

const sharedOptions = {
  enableviewportscale: 'yes',
  clearcache: 'yes',
  clearsessioncache: 'yes',
  hardwareback: 'no',
  closebuttoncaption: 'cancel',
  suppressesincrementalrendering: 'yes',
};

const EXTERNAL_BLANK_OPTIONS = optionText({
  ...sharedOptions,
  toolbar: 'yes',
  location: 'yes',
  hidenavigationbuttons: 'yes',
  usewkwebview: 'yes',
  presentationstyle: 'formsheet',
});

const EXTERNAL_SYSTEM_OPTIONS = optionText({ ...sharedOptions, toolbar: 'no', location: 'no' });

/**
 * Injected into the in-app browser after each page load. Sign-in ends on a page of this client,
 * which stores the session keys; the script posts them to the app.
 */
const checkIfLoggedInScriptText = `(function () {
  var handlers = window.webkit && window.webkit.messageHandlers;
  var channel = handlers && handlers.${IN_APP_BROWSER_CHANNEL};
  if (!channel || !window.OSTEL || !window.OSTEL.getCookie) return;
  var sharedKey = window.OSTEL.getCookie('shared_key');
  var sessionKey = window.OSTEL.getCookie('session_key');
  if (!sharedKey || !sessionKey) return;
  channel.postMessage(JSON.stringify({ sharedKey: sharedKey, sessionKey: sessionKey }));
})();`;

/** Signs in through the in-app browser, which posts the session keys back once it has them. */
export function openInAppSSOWindow(attempt: InAppAttempt) {
  const { ssoAuthNativeUrl, setResponse, setWait, onFailure } = attempt;
  const browser = getBridge()?.inAppBrowser?.open(
    ssoAuthNativeUrl,
    '_blank',
    EXTERNAL_BLANK_OPTIONS,
  );
  if (!browser) return onFailure();
  ostel().ssoWindowRef = browser;

  browser.addEventListener('loadstop', () =>
    browser.executeScript({ code: checkIfLoggedInScriptText }),
  );
  browser.addEventListener('message', async ({ data }) => {
    const { sessionKey, sharedKey } = data as { sessionKey?: string; sharedKey?: string };
    if (!sessionKey || !sharedKey) return;
    const changed = sessionChanged({ session_key: sessionKey, shared_key: sharedKey });
    browser.close();
    delete ostel().ssoWindowRef;
    await changed;
    setResponse({ success: true });
    setWait(false);
  });
  browser.addEventListener('exit', () => {
    if (!getSessionKey()) onFailure();
  });
}

/** Signs in through the system browser, which returns to the app via its custom URL scheme. */
export function openExternalSSOWindow({ ssoAuthNativeUrl, onFailure }: Attempt) {
  const bridge = getBridge();
  const scheme = schemeOf(bridge?.buildInfo?.packageName ?? '');
  const browser = bridge?.inAppBrowser?.open(
    `${ssoAuthNativeUrl}&tmpnativebackloadurl=${scheme}`,
    '_system',
    EXTERNAL_SYSTEM_OPTIONS,
  );
  if (!browser) onFailure();
}
