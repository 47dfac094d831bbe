/*
 * Checks whether a printer plugin applies to the post before it renders the button, whose code
 * comes through a dynamic import. The reference to the printable element is passed on as it is.
 */
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { PluginBoundary } from '../PluginBoundary';
import { useAppliesToPost } from '../postScope/useAppliesToPost';
import type { Printable } from './usePostPrinter';

const PostPrinterContent = lazyOptional(() => import('./PostPrinterContent'));

/** The print button, if a printer plugin covers the post. */
export function PostPrinter(props: Printable) {
  if (!useAppliesToPost(PluginType.PostPrinter)) return null;
  return (
    <PluginBoundary>
      <PostPrinterContent {...props} />
    </PluginBoundary>
  );
}
