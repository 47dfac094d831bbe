import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { preloadable } from 'app/_helpers/preloadable';

/** A room's pages by key. Each reads what it needs from the room's context. */
export const dashboardPageMap = new Map<string, ReturnType<typeof preloadable>>([
  [DashboardPageType.details, preloadable(() => import('./Pages/Details/Details'))],
  [DashboardPageType.analytics, preloadable(() => import('./Pages/Analytics/Analytics'))],
  [DashboardPageType.events, preloadable(() => import('./Pages/Events/Events'))],
  [DashboardPageType.helpdesk, preloadable(() => import('./Pages/HelpDesk/HelpDesk'))],
  [DashboardPageType.policy, preloadable(() => import('./Pages/Policy/Policy'))],
  [DashboardPageType.training, preloadable(() => import('./Pages/Training/Training'))],
  [DashboardPageType.tasks, preloadable(() => import('./Pages/Tasks/RoomTaskDashboard'))],
]);
