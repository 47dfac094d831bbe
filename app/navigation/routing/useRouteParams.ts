import { createContext, useContext } from 'react';
import type { RouteParams } from './matchAddress';

export const RouteParamsContext = createContext<RouteParams>({});

/** What the shown address says about its screen, such as `roomId`. All of it is text, numbers included. */
export const useRouteParams = () => useContext(RouteParamsContext);
