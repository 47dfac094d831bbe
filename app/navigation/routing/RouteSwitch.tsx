import { FailureBoundary } from 'app/_components/FailureBoundary';
import { SearchStandIn } from 'app/_components/SearchStandIn';
import { useHistory } from 'app/_helpers/history';
import { PageLoader } from 'lib/components/PageLoader';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { type ComponentType, Suspense, useMemo } from 'react';
import { isToType } from '../HeaderNav/searchUrl';
import { PrivateRoute } from '../PrivateRoute';
import { Redirect } from './Redirect';
import { resolveRoute } from './resolveRoute';
import { screens } from './screens';
import { RouteParamsContext } from './useRouteParams';

/** Renders the screen for the current URL. */
export function RouteSwitch() {
  const { location } = useHistory();
  const { pathname } = location;
  const { app_name } = useAppSettings();
  const destination = useMemo(() => resolveRoute(pathname), [pathname]);
  // Both branches render PrivateRoute, so that its right drawer stays mounted across screens.
  if ('redirectTo' in destination) {
    return (
      <PrivateRoute>
        <Redirect to={destination.redirectTo} />
      </PrivateRoute>
    );
  }
  const { route, params } = destination;
  // The route table has already type-checked the props against the screen.
  const Screen = screens[route.screen] as ComponentType<object>;
  return (
    <PrivateRoute acl={route.acl}>
      <RouteParamsContext value={params}>
        {/* Without a key the last screen would stay until the next one has loaded. */}
        <Suspense
          key={route.screen}
          fallback={isToType(location) ? <SearchScreenStandIn /> : <PageLoader />}
        >
          <FailureBoundary resetKey={pathname} heading={app_name}>
            <Screen {...route.props} />
          </FailureBoundary>
        </Suspense>
      </RouteParamsContext>
    </PrivateRoute>
  );
}

const SearchScreenStandIn = () => (
  <SearchPlace>
    <SearchStandIn />
  </SearchPlace>
);

const SearchPlace = styled.div`
  box-sizing: border-box;
  max-width: 25rem;
  padding: 1rem;
`;
