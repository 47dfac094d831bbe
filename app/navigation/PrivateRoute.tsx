/*
 * Chooses what a route shows. Without a login there is only a short message, with neither pane nor
 * drawer. Otherwise canAccess weighs the member's admin level against the route's acl, and a
 * refusal replaces the screen with a redirect home that carries an error.
 */
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import type { ReactNode } from 'react';
import { MainViewPaneWrapper } from './MainViewPaneWrapper';
import { RedirectHome } from './RedirectHome';
import { RightDrawer } from './RightDrawer/RightDrawer';
import { canAccess, type RouteAccessLevel } from './routing/RouteAccessLevel';

interface PrivateRouteProps {
  acl?: RouteAccessLevel;
  /** The screen. */
  children: ReactNode;
}

/** Renders a screen if the member has access to it, along with the right drawer. */
export function PrivateRoute({ acl, children }: PrivateRouteProps) {
  const { isLoggedIn } = useRootContext();
  const rights = useGetMyUserAdminLevel();
  const { translate } = useTranslation();
  // Stays below the hooks, because React needs the same hooks to run in every render.
  if (!isLoggedIn) return <div>{translate('not_authenticated')}</div>;
  return (
    <>
      <MainViewPaneWrapper>
        {canAccess(rights, acl) ? (
          children
        ) : (
          <RedirectHome message={translate('route_unauthorized')} />
        )}
      </MainViewPaneWrapper>
      <RightDrawer />
    </>
  );
}
