import { history } from 'app/_helpers/history';
import { ostel } from 'lib/ostel';
import { type ReactNode, useLayoutEffect } from 'react';

/** The router API for legacy code. */
const appRouter = {
  getParameterByName(name: string) {
    const { pathname, search } = history.location;
    console.warn(`Ostel.appRouter.getParameterByName "${name}" used for route ${pathname}`);
    return new URLSearchParams(search).get(name);
  },
  /** Without `trigger` only the URL changes, not the screen. */
  navigate(url: string, { trigger }: { trigger: boolean } = { trigger: false }) {
    console.warn(`Ostel.appRouter.navigate for route "${url}" used`);
    if (trigger === true) void history.push(url);
    else window.history.replaceState(window.history.state, '', url);
  },
};

ostel().appRouter ??= {};

/** Exposes the router to legacy code on the global object. */
export function NavigatorLegacyController({ children }: { children: ReactNode }) {
  useLayoutEffect(() => {
    Object.assign(ostel().appRouter as object, appRouter);
  }, []);
  return children;
}
