import { createContext, useContext } from 'react';
import type { RouteParams } from './matchRoute';

export const RouteParamsContext = createContext<RouteParams>({});

/** The current route's params, such as `roomId`. All values are strings. */
export const useRouteParams = () => useContext(RouteParamsContext);
