/*
 * Decides whether the post in the context gets the download button, and loads the button's code
 * only then. The plugin's options and the post's room go through `coversRoom`; the dialog's label
 * is passed on to the button.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { PluginBoundary } from '../PluginBoundary';
import { coversRoom } from './whoViewedScope';

const WhoViewedDownloaderContent = lazyOptional(() => import('./WhoViewedDownloaderContent'));

/** The button that has the list of a post's readers mailed. Only the first plugin counts. */
export function WhoViewedDownloader() {
  const { saved } = usePostContextState();
  const [plugin] = usePlugins({ type: PluginType.WhoViewedDownloader }).data;
  const options = plugin?.typeSpecificProps ?? {};
  // A plugin without stored options still shows the button, as `{}` covers every room.
  if (!plugin || !saved || !coversRoom(options, saved.room?.id)) return null;
  return (
    <PluginBoundary>
      <WhoViewedDownloaderContent postId={saved.id} modalLabel={options.modalLabel} />
    </PluginBoundary>
  );
}
