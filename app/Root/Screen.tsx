// Not lazy: signing out must work even if a deployment has removed this build's chunks.

import { useRootContext } from 'app/_helpers/auth/RootContext';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { isLoggedIn, reload } from 'app/_helpers/auth/utils';
import { useHistory } from 'app/_helpers/history';
import { isSignOut } from 'app/_helpers/inAppPath';
import { lazy } from 'app/_helpers/lazy';
import { hasOutsideScripts } from 'app/_helpers/outsideScripts';
import { isPasswordLink } from 'app/_views/LoginView/loginRoutes';
import { FrameSkeleton } from 'app/navigation/FrameSkeleton';
import Logout from 'app/navigation/Logout';
import { MissingScript, type MissingScriptProps } from 'lib/components/MissingScript';
import { PageLoader } from 'lib/components/PageLoader';
import { Suspense, useEffect } from 'react';

const renderMissing = (_: object, state: MissingScriptProps) => <MissingScript {...state} isPage />;
const App = lazy(() => import('./App'), renderMissing);
const LoginView = lazy(() => import('app/_views/LoginView'), renderMissing);

// Load the first screen's chunk in parallel with the settings request.
void (isLoggedIn() ? App : LoginView).preload();
// Likewise after sign-in, while the member's settings are refetched.
onSessionChange(() => {
  if (isLoggedIn()) void App.preload();
});

/** Picks the sign-in screens, the signed-in shell or the logout screen. */
export function Screen() {
  const { isLoggedIn: isMember } = useRootContext();
  const { location } = useHistory();
  // A plugin's script must not keep the last member's identity, or see the next one's password.
  useEffect(() => {
    if (!isMember && hasOutsideScripts()) reload();
  }, [isMember]);
  const Signed = isSignOut(location.pathname) ? Logout : App;
  // A password link may be another member's, so it opens its form whoever is signed in.
  const Shown = isMember && !isPasswordLink(location) ? Signed : LoginView;
  return (
    <Suspense fallback={Shown === App ? <FrameSkeleton /> : <PageLoader />}>
      <Shown />
    </Suspense>
  );
}
