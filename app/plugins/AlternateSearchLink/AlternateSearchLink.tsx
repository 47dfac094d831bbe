import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { PluginBoundary } from '../PluginBoundary';

const AlternateSearchLinkContent = lazyOptional(() => import('./AlternateSearchLinkContent'));

/** A link that repeats the current search in another service. */
export function AlternateSearchLink() {
  const [plugin] = usePlugins({ type: PluginType.AlternateSearchLink }).data;
  const { linkText, linkUrl } = plugin?.typeSpecificProps ?? {};
  // Without a URL of its own, the link would open whatever the search text says.
  if (!linkText || !linkUrl) return null;
  return (
    <PluginBoundary>
      <AlternateSearchLinkContent linkText={linkText} linkUrl={linkUrl} />
    </PluginBoundary>
  );
}
