import { useHistory } from 'app/_helpers/history';
import { PageLoader } from 'lib/components/PageLoader';
import { lazy, Suspense, useRef } from 'react';
import { matchPath } from 'react-router-dom';
import { useRootContext } from './RootContext';

const App = lazy(() => import('./App'));
const LoginView = lazy(() => import('app/_views/LoginView'));
const Logout = lazy(() => import('app/navigation/Logout'));

/** The sign-in screens, the signed-in shell, or the way out between them. */
export function Screen() {
  const { isLoggedIn } = useRootContext();
  const { location } = useHistory();
  /** A member may sign in where the last one signed out: that address asks for nothing any more. */
  const signedInAt = useRef<string>(undefined);
  if (!isLoggedIn) signedInAt.current = location.key;

  const wantsOut = matchPath('/logout', location.pathname) && location.key !== signedInAt.current;
  const Shown = isLoggedIn ? (wantsOut ? Logout : App) : LoginView;
  return (
    <Suspense fallback={<PageLoader />}>
      <Shown />
    </Suspense>
  );
}
