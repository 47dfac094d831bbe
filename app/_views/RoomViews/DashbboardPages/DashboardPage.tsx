import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { Suspense, useEffect } from 'react';
import { useRoomDashboardRouting } from '../useRoomDashboardRouting';
import { dashboardPageMap } from './dashboardPageMap';

/** The room's current page. Empty until the room has loaded, and for an unknown page key. */
export function DashboardPage() {
  const { roomId, isMember, dashboardPage, renderComponent } = useRoomPostListContext();
  const Page = dashboardPageMap.get(dashboardPage);
  // The page's code loads while the room does.
  const { page } = useRoomDashboardRouting();
  useEffect(() => void dashboardPageMap.get(page)?.preload(), [page]);
  return (
    // Keyed, so that neither a crash nor a page's state carries over to another page or room, nor
    // what was refused to an outsider to a member.
    <FailureBoundary key={`${roomId}/${dashboardPage}/${isMember}`}>
      <Suspense>{renderComponent && Page && <Page />}</Suspense>
    </FailureBoundary>
  );
}
