import { useHistory } from 'app/_helpers/history';
import { PageLoader } from 'lib/components/PageLoader';
import { type ComponentType, Suspense, useMemo } from 'react';
import { PrivateRoute } from '../PrivateRoute';
import { Redirect } from './Redirect';
import { resolveAddress } from './resolveAddress';
import { screens } from './screens';
import { RouteParamsContext } from './useRouteParams';

/** The main area: the screen of the shown address. */
export function RouteSwitch() {
  const { pathname } = useHistory().location;
  const destination = useMemo(() => resolveAddress(pathname), [pathname]);
  // One guard around everything, so that what it holds beside the screen stays when the screen changes.
  if ('redirectTo' in destination) {
    return (
      <PrivateRoute>
        <Redirect to={destination.redirectTo} />
      </PrivateRoute>
    );
  }
  const { route, params } = destination;
  // The table has checked the properties against the screen.
  const Screen = screens[route.screen] as ComponentType<object>;
  return (
    <PrivateRoute acl={route.acl}>
      <RouteParamsContext value={params}>
        {/* Without a key the last screen would stay until the next one has loaded. */}
        <Suspense key={route.screen} fallback={<PageLoader />}>
          <Screen {...route.props} />
        </Suspense>
      </RouteParamsContext>
    </PrivateRoute>
  );
}
