/*
 * Starts the client. Two globals are patched first, then `ready` runs once the device or the
 * document allows it. It tidies the stored session data, waits for the root code, mounts it and
 * registers the worker, in that order, so that the app never renders on storage that is still to
 * be migrated.
 */
import { lazy } from 'app/_helpers/lazy';
import { isNative } from 'lib/bridge';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { ErrorPage } from 'lib/components/ErrorPage';
import { showPageSpinner } from 'lib/components/GlobalLoader';
import { CACHED_OPERATIONS } from 'lib/config';
import { preloadSettings } from 'lib/settings/settingsDocument';
import { Suspense, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { dropHeaderCache, syncCookiesToLocalStorage } from './_helpers/auth/utils';
import { uuid } from './_helpers/uuid';
import { checkAndFixQuib2Storage } from './native/checkAndFixQuib2Storage';
import { registerWorker } from './sw/registerWorker';

/** Legacy code relies on both. Browsers lack `randomUUID` on plain http. */
Object.assign(window, { global: window });
window.crypto.randomUUID ??= uuid;

/** With nothing written yet, a reload costs nothing, and "Login" helps if the session is at fault. */
function StartFailure() {
  useEffect(() => showPageSpinner(false), []);
  return <ErrorPage showIcon showReloadButton />;
}

const Root = lazy(
  () => import('./Root/Root'),
  () => <StartFailure />,
);

const BrivellApp = {
  async init() {
    const mount = document.querySelector('#app');
    if (!mount) throw new Error('The page has no element to mount the client on');
    preloadSettings();
    // Awaited before the mount, because the `Suspense` below has no fallback and would show
    // nothing while the code loads.
    await Root.preload();
    createRoot(mount).render(
      <ErrorBoundary showReloadButton onError={() => showPageSpinner(false)}>
        <Suspense>
          <Root />
        </Suspense>
      </ErrorBoundary>,
    );
  },
};

async function ready() {
  try {
    dropHeaderCache();
    syncCookiesToLocalStorage();
    checkAndFixQuib2Storage();
    await BrivellApp.init();
    // Reached only after a successful mount, since an earlier error jumps to the catch.
    void registerWorker(CACHED_OPERATIONS);
  } catch (error) {
    console.error('Bootstrap error', error);
  }
}

// A browser may have parsed the page before this module runs. `DOMContentLoaded` would then not
// come again, so `ready` is called directly.
if (isNative()) document.addEventListener('deviceready', ready, false);
else if (document.readyState !== 'loading') void ready();
else document.addEventListener('DOMContentLoaded', ready);
