import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { PluginBoundary } from '../PluginBoundary';
import { useAppliesToPost } from '../postScope/useAppliesToPost';

const SpecializedExtraAcknowledgeContent = lazyOptional(
  () => import('./SpecializedExtraAcknowledgeContent'),
);

/** The button that acknowledges a post for a profit center, if such a plugin covers it. */
export function SpecializedExtraAcknowledge() {
  if (!useAppliesToPost(PluginType.SpecializedExtraAcknowledge)) return null;
  return (
    <PluginBoundary>
      <SpecializedExtraAcknowledgeContent />
    </PluginBoundary>
  );
}
