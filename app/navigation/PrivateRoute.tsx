import { useGetMyUserAdminLevel } from 'app/_helpers/hooks/useGetMyUserAdminLevel';
import { useRootContext } from 'app/Root/RootContext';
import type { ReactNode } from 'react';
import { MainViewPaneWrapper } from './MainViewPaneWrapper';
import { RedirectHome } from './RedirectHome';
import { RightDrawer } from './RightDrawer';
import { mayPass, type RouteAccessLevel } from './routing/RouteAccessLevel';

const UNAUTHORIZED = 'You are unauthorized to view this route. Redirected home...';

interface PrivateRouteProps {
  acl?: RouteAccessLevel;
  /** The screen. */
  children: ReactNode;
}

/** Shows a screen to those who may see it, with the right drawer beside it. */
export function PrivateRoute({ acl, children }: PrivateRouteProps) {
  const { isLoggedIn } = useRootContext();
  const rights = useGetMyUserAdminLevel();
  if (!isLoggedIn) return <div>You are not authenticated</div>;
  return (
    <>
      <MainViewPaneWrapper>
        {mayPass(rights, acl) ? children : <RedirectHome message={UNAUTHORIZED} />}
      </MainViewPaneWrapper>
      <RightDrawer />
    </>
  );
}
