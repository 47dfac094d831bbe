import type { ComponentProps } from 'react';
import { lazyScreen } from './lazyScreen';

/** The component of each screen, lazy-loaded on first visit. */
export const screens = {
  AuditLogView: lazyScreen(() => import('app/_views/AuditLogView/AuditLogView')),
  BadgesView: lazyScreen(() => import('app/_views/BadgesView/BadgesView')),
  BrandingView: lazyScreen(() => import('app/_views/BrandingView/BrandingView')),
  CalendarView: lazyScreen(() => import('app/_views/CalendarView/CalendarView')),
  ChatView: lazyScreen(() => import('app/_views/ChatView/ChatView')),
  CollectionsDashboard: lazyScreen(
    () => import('app/_views/Collection/CollectionsDashboard/CollectionsDashboard'),
  ),
  CollectionView: lazyScreen(() => import('app/_views/Collection/Collection')),
  DefaultPrivateRoute: lazyScreen(() => import('../DefaultPrivateRoute')),
  EngagementAnalyticsView: lazyScreen(
    () => import('app/_views/EngagementAnalyticsView/EngagementAnalyticsView'),
  ),
  FormBuilder: lazyScreen(() => import('app/_views/FormBuilder/FormBuilder')),
  FormList: lazyScreen(() => import('app/_views/FormBuilder/FormList/FormList')),
  HomeView: lazyScreen(() => import('app/_views/HomeView/HomeViewIndex')),
  LanguageAdmin: lazyScreen(() => import('app/_views/LanguageAdmin/LanguageAdmin')),
  MemberManagementView: lazyScreen(
    () => import('app/_views/MemberManagementView/MemberManagementView'),
  ),
  MenuEditor: lazyScreen(() => import('app/_components/MenuRedesign/MenuEditor/MenuEditor')),
  MiniAppManagement: lazyScreen(() => import('app/_views/MiniAppManagement/MiniAppManagement')),
  MyTrainingDashboard: lazyScreen(
    () => import('app/_views/TrainingDashboard/MyTraining/MyTraining'),
  ),
  NewsletterView: lazyScreen(() => import('app/_views/NewsletterView/NewsletterView')),
  PluginLoginRedirect: lazyScreen(
    () => import('app/plugins/PluginLoginRedirect/PluginLoginRedirect'),
  ),
  PluginManager: lazyScreen(() => import('app/_views/PluginManager/PluginManager')),
  PostViews: lazyScreen(() => import('app/_views/PostViews')),
  Prerequisites: lazyScreen(() => import('app/_views/Prerequisites/Prerequisites')),
  ProfileView: lazyScreen(() => import('app/_views/ProfileView/ProfileView')),
  RoomViews: lazyScreen(() => import('app/_views/RoomViews/RoomViews')),
  SearchView: lazyScreen(() => import('app/_views/SearchView/SearchView')),
  SupportView: lazyScreen(() => import('app/_views/Support/Support')),
  TrainingDashboard: lazyScreen(
    () => import('app/_views/TrainingDashboard/TrainingDashboard/TrainingDashboard'),
  ),
  TaskDashboard: lazyScreen(() => import('app/_views/TaskDashboard/TaskDashboard')),
};

type Screens = typeof screens;
type ScreenName = keyof Screens;

/** A screen's name, with the props that its route passes to it. */
export type ScreenChoice = {
  [Name in ScreenName]: { screen: Name; props?: ComponentProps<Screens[Name]> & object };
}[ScreenName];
