import { isLegacyBrowser } from 'lib/browser';
import { type ComponentType, lazy, Suspense } from 'react';

const UnsupportedBrowserWarning = lazy(() => import('./UnsupportedBrowserWarning'));

/** Draws a component only where the browser can run it, and says so elsewhere. */
export function withCompatibleBrowserCheck<P extends object>(Component: ComponentType<P>) {
  return function WithCompatibleBrowserCheck(props: P) {
    if (!isLegacyBrowser()) return <Component {...props} />;
    return (
      <Suspense>
        <UnsupportedBrowserWarning />
      </Suspense>
    );
  };
}
