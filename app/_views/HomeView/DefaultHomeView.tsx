import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useHomePagePlugin } from 'app/vantor/hooks/plugins/kinds/useHomePagePlugin';
import { useHomeScreenPlugin } from 'app/vantor/hooks/plugins/kinds/useHomeScreenPlugin';
import { Spinner } from 'lib/components/Loaders';
import { Suspense } from 'react';
import HomeDetails from './HomeDetails';
import { HomePage, HomeScreen } from './pluginViews';

const spinner = <Spinner size={75} isRelative noPadding style={{ height: '100%' }} />;

function ChosenPage() {
  const { data: homePages, loading } = useHomePagePlugin();
  const { isHomeScreenActive } = useHomeScreenPlugin();
  if (loading) return spinner;
  if (homePages[0]?.typeSpecificProps?.isNewDesign) return <HomePage />;
  return isHomeScreenActive ? <HomeScreen /> : <HomeDetails />;
}

/** The organisation's home page, beside the list while no post is open. */
export const DefaultHomeView = () => (
  <FailureBoundary>
    <Suspense fallback={spinner}>
      <ChosenPage />
    </Suspense>
  </FailureBoundary>
);
