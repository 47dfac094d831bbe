import { preloadable } from 'app/_helpers/preloadable';
import { type ComponentProps, lazy } from 'react';

/** The component of each screen, lazy-loaded on first visit. */
export const screens = {
  AuditLogView: lazy(() => import('app/_views/AuditLogView/AuditLogView')),
  BadgesView: lazy(() => import('app/_views/BadgesView/BadgesView')),
  BrandingView: lazy(() => import('app/_views/BrandingView/BrandingView')),
  CalendarView: lazy(() => import('app/_views/CalendarView/CalendarView')),
  ChatView: lazy(() => import('app/_views/ChatView/ChatView')),
  CollectionsDashboard: lazy(
    () => import('app/_views/Collection/CollectionsDashboard/CollectionsDashboard'),
  ),
  CollectionView: lazy(() => import('app/_views/Collection/Collection')),
  DefaultPrivateRoute: lazy(() => import('../DefaultPrivateRoute')),
  EngagementAnalyticsView: lazy(
    () => import('app/_views/EngagementAnalyticsView/EngagementAnalyticsView'),
  ),
  FormBuilder: lazy(() => import('app/_views/FormBuilder/FormBuilder')),
  FormList: lazy(() => import('app/_views/FormBuilder/FormList/FormList')),
  HomeView: preloadable(() => import('app/_views/HomeView/HomeViewIndex')),
  LanguageAdmin: lazy(() => import('app/_views/LanguageAdmin/LanguageAdmin')),
  MemberManagementView: lazy(() => import('app/_views/MemberManagementView/MemberManagementView')),
  MenuEditor: lazy(() => import('app/_components/MenuRedesign/MenuEditor/MenuEditor')),
  MiniAppManagement: lazy(() => import('app/_views/MiniAppManagement/MiniAppManagement')),
  MyTrainingDashboard: lazy(() => import('app/_views/TrainingDashboard/MyTraining/MyTraining')),
  NewsletterView: lazy(() => import('app/_views/NewsletterView/NewsletterView')),
  PluginLoginRedirect: lazy(() => import('app/plugins/PluginLoginRedirect/PluginLoginRedirect')),
  PluginManager: lazy(() => import('app/_views/PluginManager/PluginManager')),
  PostViews: lazy(() => import('app/_views/PostViews')),
  Prerequisites: lazy(() => import('app/_views/Prerequisites/Prerequisites')),
  ProfileView: lazy(() => import('app/_views/ProfileView/ProfileView')),
  RoomViews: lazy(() => import('app/_views/RoomViews/RoomViews')),
  SearchView: lazy(() => import('app/_views/SearchView/SearchView')),
  SupportView: lazy(() => import('app/_views/Support/Support')),
  TrainingDashboard: lazy(
    () => import('app/_views/TrainingDashboard/TrainingDashboard/TrainingDashboard'),
  ),
  TaskDashboard: lazy(() => import('app/_views/TaskDashboard/TaskDashboard')),
};

type Screens = typeof screens;
type ScreenName = keyof Screens;

/** A screen's name, with the props that its route passes to it. */
export type ScreenChoice = {
  [Name in ScreenName]: { screen: Name; props?: ComponentProps<Screens[Name]> & object };
}[ScreenName];
