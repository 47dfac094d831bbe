import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useHandleReindex } from 'app/_views/useHandleReindex';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { HeaderTile } from './HeaderTile';
import { ListHeader } from './ListHeader';
import { RoomListTopRightButtons } from './RoomListTopRightButtons';

interface RoomListHeaderProps {
  roomId: string;
  roomName: string;
  subscribed: boolean;
}

/** The header of a room's post list: icon, name and action buttons. */
export function RoomListHeader({ roomId, roomName, subscribed }: RoomListHeaderProps) {
  const id = parseId(roomId);
  const { data: room, loading } = useRoom({ roomId: id });
  const { neutral, primary } = useTheme().color;
  const { handleReindex, reindexTitle } = useHandleReindex();
  const title = reindexTitle('room', roomName);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a context menu for support staff only
    <div onContextMenu={(event) => handleReindex({ event, title, type: 'room', id })}>
      <ListHeader
        name={roomName}
        loading={loading}
        topLeftComponent={
          <HeaderTile>
            {!loading && (
              <IconImageSvgPreview
                src={room.iconUrl ?? ''}
                svgIcon={room.svgIcon}
                size={80}
                border="square"
                fallbackSvgIcon={{
                  name: 'faBroadcastTower',
                  backgroundColor: neutral[50],
                  color: readableOn(neutral[50], primary),
                }}
              />
            )}
          </HeaderTile>
        }
        topRightComponent={
          // The buttons depend on membership, so wait until the room has loaded.
          room.id && <RoomListTopRightButtons roomId={roomId} subscribed={subscribed} />
        }
      />
    </div>
  );
}
