import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { lazy } from 'app/_helpers/lazy';

/** A room's pages by key. Each reads what it needs from the room's context. */
export const dashboardPageMap = new Map<string, ReturnType<typeof lazy>>([
  [DashboardPageType.details, lazy(() => import('./Pages/Details/Details'))],
  [DashboardPageType.analytics, lazy(() => import('./Pages/Analytics/Analytics'))],
  [DashboardPageType.events, lazy(() => import('./Pages/Events/Events'))],
  [DashboardPageType.helpdesk, lazy(() => import('./Pages/HelpDesk/HelpDesk'))],
  [DashboardPageType.policy, lazy(() => import('./Pages/Policy/Policy'))],
  [DashboardPageType.training, lazy(() => import('./Pages/Training/Training'))],
  [DashboardPageType.tasks, lazy(() => import('./Pages/Tasks/RoomTaskDashboard'))],
]);
