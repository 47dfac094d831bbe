import { preloadHTMLContent } from 'app/_components/MessageHTMLContent';
import { afterFirstList } from 'app/_helpers/firstList';
import { lazy, Suspense } from 'react';
import { withStyledBorderAndBackground } from './withStyledBorderAndBackground';

const LegacyHomePage = lazy(async () => {
  await afterFirstList();
  // Without its renderer the blurb would come late and push the posts down.
  const [page] = await Promise.all([
    import('app/plugins/HomePage/LegacyHomePage'),
    preloadHTMLContent(),
  ]);
  return page;
});

/** The home page of an organisation that has built none. */
export default withStyledBorderAndBackground(() => (
  <Suspense>
    <LegacyHomePage />
  </Suspense>
));
