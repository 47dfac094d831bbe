import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { isLoggedIn } from 'app/_helpers/auth/utils';
import { useHistory } from 'app/_helpers/history';
import { preloadable } from 'app/_helpers/preloadable';
import { FrameSkeleton } from 'app/navigation/FrameSkeleton';
import { PageLoader } from 'lib/components/PageLoader';
import { lazy, Suspense } from 'react';
import { matchPath } from 'react-router-dom';
import { useRootContext } from './RootContext';

const App = preloadable(() => import('./App'));
const LoginView = preloadable(() => import('app/_views/LoginView'));
const Logout = lazy(() => import('app/navigation/Logout'));

// The first screen's code comes beside the settings document, not after it...
void (isLoggedIn() ? App : LoginView).preload();
// ...and after a sign-in beside the member's own settings.
onSessionChange(() => {
  if (isLoggedIn()) void App.preload();
});

/** The sign-in screens, the signed-in shell, or the way out between them. */
export function Screen() {
  const { isLoggedIn: isMember } = useRootContext();
  const { location } = useHistory();
  const Signed = matchPath('/logout', location.pathname) ? Logout : App;
  const Shown = isMember ? Signed : LoginView;
  return (
    <Suspense fallback={Shown === App ? <FrameSkeleton /> : <PageLoader />}>
      <Shown />
    </Suspense>
  );
}
