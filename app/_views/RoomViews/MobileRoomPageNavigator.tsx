import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useRoomIdFromParams } from 'app/_views/ListViews/RoomPostListContext/useRoomIdFromParams';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect } from 'react';

/** On a phone, opens the details pane of a room that is set to start on its dashboard. */
export function MobileRoomPageNavigator() {
  const roomId = parseId(useRoomIdFromParams());
  const { isMobile } = useMobileDesktopMedia();
  const { data: room } = useRoom({ roomId: isMobile ? roomId : undefined });
  const { setShowDetails } = useSplitPaneActions();
  useEffect(() => {
    if (room.typeSpecificProps?.mobileView === 'dashboardPage') setShowDetails(true);
  }, [room, setShowDetails]);
  return null;
}
