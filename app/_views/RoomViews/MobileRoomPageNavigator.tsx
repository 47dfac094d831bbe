import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useRoomIdFromParams } from 'app/_views/ListViews/RoomPostListContext/useRoomIdFromParams';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect } from 'react';

/** On a phone, opens the details pane if the URL names a page or the room starts on its dashboard. */
export function MobileRoomPageNavigator() {
  const roomId = parseId(useRoomIdFromParams());
  const { isMobile } = useMobileDesktopMedia();
  const { data: room } = useRoom({ roomId: isMobile ? roomId : undefined });
  const { setShowDetails, showDetailsOfUrl } = useSplitPaneActions();
  const { page } = useLocationSearchParams().search;
  const namedPage = isMobile && page ? `${roomId}/${page}` : undefined;
  useEffect(() => {
    if (namedPage) showDetailsOfUrl();
  }, [namedPage, showDetailsOfUrl]);
  useEffect(() => {
    if (room.typeSpecificProps?.mobileView === 'dashboardPage') setShowDetails(true);
  }, [room, setShowDetails]);
  return null;
}
