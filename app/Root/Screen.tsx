import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { isLoggedIn } from 'app/_helpers/auth/utils';
import { useHistory } from 'app/_helpers/history';
import { FrameSkeleton } from 'app/navigation/FrameSkeleton';
import { PageLoader } from 'lib/components/PageLoader';
import { lazy, Suspense } from 'react';
import { matchPath } from 'react-router-dom';
import { useRootContext } from './RootContext';

const loadApp = () => import('./App');
const loadLoginView = () => import('app/_views/LoginView');
const App = lazy(loadApp);
const LoginView = lazy(loadLoginView);
const Logout = lazy(() => import('app/navigation/Logout'));

/** The first screen's code comes beside the settings document, not after it. */
void (isLoggedIn() ? loadApp() : loadLoginView());
/** And after a sign-in beside the member's own settings. */
onSessionChange(() => {
  if (isLoggedIn()) void loadApp();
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
