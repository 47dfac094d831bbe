import { history } from 'app/_helpers/history';
import { ostel } from 'lib/ostel';
import { type ReactNode, useLayoutEffect } from 'react';

/** What legacy code may ask of the router. */
const appRouter = {
  getParameterByName(name: string) {
    const { pathname, search } = history.location;
    console.warn(`Ostel.appRouter.getParameterByName "${name}" used for route ${pathname}`);
    return new URLSearchParams(search).get(name);
  },
  /** Without `trigger` the address changes and the screen stays. */
  navigate(url: string, { trigger }: { trigger: boolean } = { trigger: false }) {
    console.warn(`Ostel.appRouter.navigate for route "${url}" used`);
    if (trigger === true) void history.push(url);
    else window.history.replaceState(window.history.state, '', url);
  },
};

ostel().appRouter ??= {};

/** Opens the router to legacy code, which finds it on the global object. */
export function NavigatorLegacyController({ children }: { children: ReactNode }) {
  useLayoutEffect(() => {
    Object.assign(ostel().appRouter as object, appRouter);
  }, []);
  return children;
}
