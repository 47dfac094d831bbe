/*
 * Renders the analytics button if the plugin is active and the room has a folder whose form is of
 * the sales type.
 */
import { SALES_FORM_TYPE } from 'app/_components/Post/useSalesBoostPlugin';
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { PluginBoundary } from '../PluginBoundary';

const SalesBoostRoomViewContent = lazyOptional(() => import('./SalesBoostRoomViewContent'));

/** The analytics button of a room that has a folder for sales posts. */
export function SalesBoostRoomView({ roomId }: { roomId: string }) {
  const { isPluginActive } = usePlugins({ type: PluginType.SalesBoost });
  // The room is queried by its parsed id, while the button gets the id as the string it came in.
  const { folders } = useRoom({ roomId: parseId(roomId) }).data;
  // One matching folder is enough. A room without `folders` yields undefined, which hides the
  // button as false would.
  if (!isPluginActive || !folders?.some(({ form }) => form?.type === SALES_FORM_TYPE)) return null;
  return (
    <PluginBoundary>
      <SalesBoostRoomViewContent roomId={roomId} />
    </PluginBoundary>
  );
}
