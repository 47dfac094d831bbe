import { afterFirstList } from 'app/_helpers/firstList';
import { lazy } from 'app/_helpers/lazy';

/** An iframe that replaces the whole home screen. */
export const MainPane = lazy(() => import('app/plugins/FramedHome/MainPane'));
/** A home page made of blocks, beside the list. */
export const HomePage = lazy(async () => {
  await afterFirstList();
  return import('app/plugins/HomePage/HomePage/HomePage');
});
/** An iframe beside the list. */
export const HomeScreen = lazy(() => import('app/plugins/FramedHome/HomeScreen'));
