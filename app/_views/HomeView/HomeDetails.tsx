import { preloadHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { afterFirstList } from 'app/_helpers/firstList';
import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { Suspense } from 'react';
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
  <Suspense fallback={<HomePageSkeleton />}>
    <LegacyHomePage />
  </Suspense>
));

/** In the shape of logo, greeting, blurb and featured posts. */
const HomePageSkeleton = () => (
  <Column>
    <Skeleton width="24rem" height="5rem" />
    <Skeleton width="18rem" height="1.75rem" />
    <Skeleton width="32rem" />
    {[1, 2, 3].map((row) => (
      <Skeleton key={row} width="25rem" height="5rem" />
    ))}
  </Column>
);

const Column = styled.div`
  display: grid;
  justify-items: center;
  gap: 1.25rem;
`;
