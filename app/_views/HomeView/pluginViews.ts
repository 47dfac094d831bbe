import { NotBuiltYet } from 'app/navigation/routing/NotBuiltYet';
import { lazy } from 'react';

/** An iframe that replaces the whole home screen. */
export const MainPane = lazy(() => import('app/plugins/FramedHome/MainPane'));
/** A home page made of blocks, beside the list. */
export const HomePage = NotBuiltYet;
/** An iframe beside the list. */
export const HomeScreen = lazy(() => import('app/plugins/FramedHome/HomeScreen'));
