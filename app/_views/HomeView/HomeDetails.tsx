import { afterFirstList } from 'app/_helpers/firstList';
import { lazy, Suspense } from 'react';
import { withStyledBorderAndBackground } from './withStyledBorderAndBackground';

const LegacyHomePage = lazy(() =>
  afterFirstList().then(() => import('app/plugins/HomePage/LegacyHomePage')),
);

/** The home page of an organisation that has built none. */
export default withStyledBorderAndBackground(() => (
  <Suspense>
    <LegacyHomePage />
  </Suspense>
));
