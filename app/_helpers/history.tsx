import { isNative } from 'lib/bridge';
import { sessionStore, store } from 'lib/session/storage';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  createBrowserRouter,
  createMemoryRouter,
  createPath,
  RouterProvider,
  useLocation,
  useRouteError,
} from 'react-router-dom';
import { isSteppingBack, keepLayersOnBack, skipSpareEntry, stepBack } from './closeOnBack';
import { inAppPath } from './inAppPath';
import { parseJSON } from './parseJSON';
import { forgetRefusedStep, noteRefusedStep, undoQuickSteps } from './refusedSteps';
import { type ConfirmLeaving, LeaveGuard } from './unsavedWork/unsavedWork';

const TreeContext = createContext<ReactNode>(null);
const Tree = () => useContext(TreeContext);

/** Rethrows to our own error boundary; the router's default error page is for developers. */
function Failure(): never {
  throw useRouteError();
}

const routes = [{ path: '*', Component: Tree, ErrorBoundary: Failure }];

if (!isNative()) {
  undoQuickSteps();
  skipSpareEntry(() => {
    const { state: usr, key, ...path } = router.state.location;
    window.history.replaceState({ usr, key, idx: 0 }, '', createPath(path));
  });
}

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

const PATHS = 'history-paths';
const stored = isNative() ? undefined : parseJSON(sessionStore()?.getItem(PATHS));

/** The path of each entry up to the current one. In a browser they survive a reload. */
const paths: unknown[] = Array.isArray(stored) ? stored : [];
/** The same for the keys of the memory router, which never goes forward. */
const keys = [router.state.location.key];

/** In the browser the router stores the index in `history.state`, which survives a reload. */
const entryNumber = (): number => (isNative() ? keys.length - 1 : (window.history.state?.idx ?? 0));

function notePath() {
  paths.length = entryNumber();
  paths.push(createPath(router.state.location));
  store(sessionStore(), PATHS, JSON.stringify(paths));
}
notePath();
router.subscribe(({ historyAction, location: { key } }) => {
  if (key === keys.at(-1)) return;
  const earlier = historyAction === 'POP' ? keys.indexOf(key) : -1;
  if (earlier >= 0) keys.length = earlier + 1;
  else keys.splice(historyAction === 'REPLACE' ? -1 : keys.length, 1, key);
  notePath();
  forgetRefusedStep();
  keepLayersOnBack();
});
router.subscribe(({ blockers }) => {
  const isRefused = [...blockers.values()].some(({ state }) => state === 'blocked');
  if (isRefused && !isNative()) noteRefusedStep(paths.length - 1);
});

const goBack = (steps = 1) => stepBack(() => router.navigate(-steps));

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
  /** Renders the screen at once, so that it can open a window before the browser forgets the press. */
  pushWithinPress: (path: string) => router.navigate(inAppPath(path), { flushSync: true }),
  replace: (path: string, state?: unknown) =>
    router.navigate(inAppPath(path), { replace: true, state }),
  back: () => goBack(),
  /** Goes back, or to the home page if there is no earlier entry. */
  backOrHome: () => (entryNumber() > 0 ? goBack() : router.navigate('/', { replace: true })),
  /**
   * Goes back to the latest earlier entry with such a path, unless one that may not be skipped comes
   * first. Returns whether there is one.
   */
  backTo(isWanted: (path: string) => boolean, maySkip: (path: string) => boolean) {
    const earlier = paths.slice(0, -1).map(String);
    const entry = earlier.findLastIndex((path) => isWanted(path) || !maySkip(path));
    const path = earlier[entry];
    if (path === undefined || !isWanted(path)) return false;
    // A second call before the first has arrived would go too far.
    if (!isSteppingBack()) void goBack(earlier.length - entry);
    return true;
  },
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
