import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { Suspense } from 'react';
import { AppStrip } from './AppStrip';
import { offeredLinks } from './appLinkEntries';

const HomeFeedAppsContent = lazyOptional(() => import('./HomeFeedAppsContent'));

/** The member's app tiles above the home feed. */
export function HomeFeedApps() {
  const { data, isPluginActive } = usePlugins({ type: PluginType.HomeFeedApps });
  if (!isPluginActive) return null;
  const offered = data.map(({ typeSpecificProps }) => offeredLinks(typeSpecificProps));
  // The key refetches the member's lists when an administrator changes a plugin.
  return (
    <ErrorBoundary key={JSON.stringify(data)}>
      <Suspense fallback={<AppStrip lists={offered} />}>
        <HomeFeedAppsContent offered={offered} />
      </Suspense>
    </ErrorBoundary>
  );
}
