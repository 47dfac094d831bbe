/*
 * Renders the presentation buttons for a post while the SalesBoost plugin is active. Their code
 * comes through a dynamic import.
 */
import { useSalesBoostPlugin } from 'app/_components/Post/useSalesBoostPlugin';
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginBoundary } from '../PluginBoundary';

const SalesBoostPostViewContent = lazyOptional(() => import('./SalesBoostPostViewContent'));

/** The buttons of a sales post's presentation. */
export function SalesBoostPostView({ postId }: { postId: number }) {
  if (!useSalesBoostPlugin().isSalesBoostPluginActive) return null;
  return (
    <PluginBoundary>
      <SalesBoostPostViewContent postId={postId} />
    </PluginBoundary>
  );
}
