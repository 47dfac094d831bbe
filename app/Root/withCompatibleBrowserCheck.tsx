import { lazy } from 'app/_helpers/lazy';
import { isLegacyBrowser } from 'lib/browser';
import { type ComponentType, Suspense } from 'react';

const UnsupportedBrowserWarning = lazy(() => import('./UnsupportedBrowserWarning'));

/** Renders the component in supported browsers, and a warning in the others. */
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
