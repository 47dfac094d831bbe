import { isNative } from 'lib/bridge';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  createBrowserRouter,
  createMemoryRouter,
  RouterProvider,
  useLocation,
  useRouteError,
} from 'react-router-dom';
import { inAppPath } from './inAppPath';
import { type ConfirmLeaving, LeaveGuard } from './unsavedWork/unsavedWork';

const TreeContext = createContext<ReactNode>(null);
const Tree = () => useContext(TreeContext);

/** Rethrows to our own error boundary; the router's default error page is for developers. */
function Failure(): never {
  throw useRouteError();
}

const routes = [{ path: '*', Component: Tree, ErrorBoundary: Failure }];

/** The phone app has no address bar, so its history lives in memory. */
const router = isNative() ? createMemoryRouter(routes) : createBrowserRouter(routes);

interface RouterProps {
  /** Shows the confirmation when the member leaves unsaved work. */
  getUserConfirmation?: ConfirmLeaving;
  children: ReactNode;
}

/** Provides the router context. Route matching happens further down the tree. */
export function Router({ getUserConfirmation, children }: RouterProps) {
  const tree = (
    <>
      {getUserConfirmation && <LeaveGuard confirm={getUserConfirmation} />}
      {children}
    </>
  );
  return (
    <TreeContext value={tree}>
      <RouterProvider router={router} />
    </TreeContext>
  );
}

/** Index of the current entry. The memory router never goes forward, so each POP is a step back. */
let steps = 0;
let shown = router.state.location.key;
router.subscribe(({ historyAction, location }) => {
  if (location.key === shown) return;
  shown = location.key;
  if (historyAction === 'PUSH') steps += 1;
  if (historyAction === 'POP') steps -= 1;
});

/** In the browser the router stores the index in `history.state`, which survives a reload. */
const entryNumber = (): number => (isNative() ? steps : (window.history.state?.idx ?? 0));

function onNavigation(action: 'POP' | 'PUSH', listener: () => void) {
  let { key } = router.state.location;
  return router.subscribe(({ historyAction, location }) => {
    if (location.key !== key && historyAction === action) listener();
    key = location.key;
  });
}

/** Navigation for code inside and outside the component tree. It never leaves the app's origin. */
export const history = {
  push: (path: string, state?: unknown) => router.navigate(inAppPath(path), { state }),
  replace: (path: string, state?: unknown) =>
    router.navigate(inAppPath(path), { replace: true, state }),
  back: () => router.navigate(-1),
  /** Goes back, or to the home page if there is no earlier entry. */
  backOrHome: () =>
    entryNumber() > 0 ? router.navigate(-1) : router.navigate('/', { replace: true }),
  /** Index of the current history entry; `replace` doesn't change it. */
  get entryNumber() {
    return entryNumber();
  },
  /** Whether the current entry was reached with Back or Forward, or by loading the page. */
  get isPop() {
    return router.state.historyAction === 'POP';
  },
  /** Calls `listener` on Back and Forward, even if React never renders the entry that was left. */
  onPop: (listener: () => void) => onNavigation('POP', listener),
  /** Calls `listener` on each new history entry. */
  onPush: (listener: () => void) => onNavigation('PUSH', listener),
  get location() {
    return router.state.location;
  },
};

export type History = typeof history;

/** `history` as a hook: re-renders whenever the location changes. */
export function useHistory() {
  const location = useLocation();
  return useMemo(() => ({ ...history, location }), [location]);
}
