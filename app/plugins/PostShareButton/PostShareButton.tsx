/*
 * Renders the share button if there is a share plugin, and hands it that plugin's room. Whether
 * the post fits is decided in the button, which reads the post from the context.
 */
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { PluginBoundary } from '../PluginBoundary';

const PostShareButtonContent = lazyOptional(() => import('./PostShareButtonContent'));

/** A button that starts an e-mail with a link to the post. */
export function PostShareButton() {
  const [plugin] = usePlugins({ type: PluginType.PostShareButton }).data;
  if (!plugin) return null;
  return (
    <PluginBoundary>
      <PostShareButtonContent roomId={plugin.typeSpecificProps?.roomId} />
    </PluginBoundary>
  );
}
