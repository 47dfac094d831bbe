import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useRoomIdFromParams } from 'app/_views/ListViews/RoomPostListContext/useRoomIdFromParams';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect, useLayoutEffect } from 'react';
import { useRoomMemberRouting } from './useRoomMemberRouting';

/**
 * On a phone, opens the details pane if the URL names a page or a member, or if the room is set to
 * start on its dashboard. A link in a post to a room or folder leads to its posts.
 */
export function MobileRoomPageNavigator() {
  const roomId = parseId(useRoomIdFromParams());
  const { isMobile } = useMobileDesktopMedia();
  const { data: room } = useRoom({ roomId: isMobile ? roomId : undefined });
  const { setShowDetails, showDetailsOfUrl } = useSplitPaneActions();
  const { page, folder } = useLocationSearchParams().search;
  const { postId } = useRouteParams();
  const { userId } = useRoomMemberRouting();
  const named = userId || page;
  const detailsKey = isMobile && named ? `${roomId}/${named}` : undefined;
  const listKey = named || postId ? undefined : `${roomId}/${folder}`;
  useLayoutEffect(() => {
    if (listKey) setShowDetails(false);
  }, [listKey, setShowDetails]);
  useEffect(() => {
    if (detailsKey) showDetailsOfUrl();
  }, [detailsKey, showDetailsOfUrl]);
  // Not whenever the room's record is new: any change by a colleague would cover the list again.
  const dashboardKey = room.typeSpecificProps?.mobileView === 'dashboardPage' ? room.id : undefined;
  useEffect(() => {
    if (dashboardKey) setShowDetails(true);
  }, [dashboardKey, setShowDetails]);
  return null;
}
