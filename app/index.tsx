import { isNative } from 'lib/bridge';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { lazy, Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { dropHeaderCache, syncCookiesToLocalStorage } from './_helpers/auth/utils';
import { uuid } from './_helpers/uuid';
import { checkAndFixQuib2Storage } from './native/checkAndFixQuib2Storage';

/** Legacy code on the page counts on these two. Browsers lack the second on plain http. */
Object.assign(window, { global: window });
window.crypto.randomUUID ??= uuid;

const Root = lazy(() => import('./Root/Root'));

const BrivellApp = {
  init() {
    const mount = document.querySelector('#app');
    if (!mount) throw new Error('The page has no element to mount the client on');
    createRoot(mount).render(
      <ErrorBoundary showReloadButton>
        <Suspense>
          <Root />
        </Suspense>
      </ErrorBoundary>,
    );
  },
};

function ready() {
  try {
    dropHeaderCache();
    syncCookiesToLocalStorage();
    checkAndFixQuib2Storage();
    BrivellApp.init();
  } catch (error) {
    console.error('Bootstrap error', error);
  }
}

if (isNative()) document.addEventListener('deviceready', ready, false);
else if (document.readyState !== 'loading') ready();
else document.addEventListener('DOMContentLoaded', ready);
