import { isNative } from 'lib/bridge';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  createBrowserRouter,
  createMemoryRouter,
  RouterProvider,
  useLocation,
} from 'react-router-dom';

const TreeContext = createContext<ReactNode>(null);
const Tree = () => useContext(TreeContext);

const routes = [{ path: '*', Component: Tree }];

/** Addresses stay in memory inside the phone app and belong to the browser elsewhere. */
const router = isNative() ? createMemoryRouter(routes) : createBrowserRouter(routes);

/** Draws its children below the router; which screen an address shows is decided further down. */
export function Router({ children }: { children: ReactNode }) {
  return (
    <TreeContext value={children}>
      <RouterProvider router={router} />
    </TreeContext>
  );
}

/** The addresses visited in this client, for code inside and outside the component tree. */
export const history = {
  push: (path: string, state?: unknown) => router.navigate(path, { state }),
  replace: (path: string, state?: unknown) => router.navigate(path, { replace: true, state }),
  back: () => router.navigate(-1),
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
