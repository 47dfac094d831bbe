import { isNative } from 'lib/bridge';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  createBrowserRouter,
  createMemoryRouter,
  RouterProvider,
  useLocation,
  useRouteError,
} from 'react-router-dom';
import { inAppAddress } from './inAppAddress';
import { type ConfirmLeaving, LeaveGuard } from './leavePrompts';

const TreeContext = createContext<ReactNode>(null);
const Tree = () => useContext(TreeContext);

/** Hands a failure on to the client's own error page; the router would show one for developers. */
function Failure(): never {
  throw useRouteError();
}

const routes = [{ path: '*', Component: Tree, ErrorBoundary: Failure }];

/** Addresses stay in memory inside the phone app and belong to the browser elsewhere. */
const router = isNative() ? createMemoryRouter(routes) : createBrowserRouter(routes);

interface RouterProps {
  /** Asks the member whether to leave a screen that wants to be asked about. */
  getUserConfirmation?: ConfirmLeaving;
  children: ReactNode;
}

/** Draws its children below the router; which screen an address shows is decided further down. */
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

/** Entries before the shown one. In memory nobody goes forward, so each POP is a step back. */
let steps = 0;
let shown = router.state.location.key;
router.subscribe(({ historyAction, location }) => {
  if (location.key === shown) return;
  shown = location.key;
  if (historyAction === 'PUSH') steps += 1;
  if (historyAction === 'POP') steps -= 1;
});

/** In the browser the router numbers the entries itself, which also holds after a reload. */
const entryNumber = (): number => (isNative() ? steps : (window.history.state?.idx ?? 0));

/**
 * The addresses visited in this client, for code inside and outside the component tree. Whoever names an
 * address, it never leads out.
 */
export const history = {
  push: (path: string, state?: unknown) => router.navigate(inAppAddress(path), { state }),
  replace: (path: string, state?: unknown) =>
    router.navigate(inAppAddress(path), { replace: true, state }),
  back: () => router.navigate(-1),
  /** One step back, or to the start where the shown address was the first to be opened. */
  backOrHome: () =>
    entryNumber() > 0 ? router.navigate(-1) : router.navigate('/', { replace: true }),
  /** Tells one visit of an address from the next; rewriting the address in place is no new visit. */
  get entryNumber() {
    return entryNumber();
  },
  get location() {
    return router.state.location;
  },
};

export type History = typeof history;

/** The history, drawing again whenever the address changes. */
export function useHistory() {
  const location = useLocation();
  return useMemo(() => ({ ...history, location }), [location]);
}
