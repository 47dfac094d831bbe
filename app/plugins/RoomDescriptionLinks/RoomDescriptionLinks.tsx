/*
 * Compares the current room with the one in the first plugin's options, and on a match renders the
 * links with the plugin's room and form.
 */
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { PluginBoundary } from '../PluginBoundary';

const RoomDescriptionLinksContent = lazyOptional(() => import('./RoomDescriptionLinksContent'));

/** Links to the member's own posts, in the one room that the first plugin names. */
export function RoomDescriptionLinks({ roomId }: { roomId: string | number }) {
  const [plugin] = usePlugins({ type: PluginType.RoomDescriptionLinks }).data;
  const options = plugin?.typeSpecificProps;
  // The prop may be a string, which would never strictly equal a number. Without a plugin the left
  // side is undefined, so `options` exists after this line.
  if (options?.roomId !== parseId(roomId)) return null;
  return (
    <PluginBoundary>
      <RoomDescriptionLinksContent roomId={options.roomId} formId={options.formId} />
    </PluginBoundary>
  );
}
