import { routes } from '../routes';
import { RouteAccessLevel } from './RouteAccessLevel';
import type { ScreenChoice } from './screens';

/** Redirects a legacy URL. `from` matches as a prefix, and its params are passed on to `to`. */
export interface RouteRedirect {
  from: string;
  to: string;
}

/** A screen with its paths and required access level. */
export type GuardedRoute = ScreenChoice & {
  path: readonly string[];
  /** Also matches sub-paths. */
  isPrefix?: boolean;
  acl?: RouteAccessLevel;
};

const { appAdmin, superAdmin } = RouteAccessLevel;

/** The route table. The first entry that matches wins, so the order matters. */
export const routeSwitch: readonly (RouteRedirect | GuardedRoute)[] = [
  { from: '/loops/:roomId/posts/:postId', to: routes.roomPost },
  { from: '/loops/:roomId/members', to: routes.roomMembers },
  { from: '/loops/:roomId/posts', to: routes.room },
  { from: '/folders/:id/posts', to: routes.home },
  { from: '/tickets/:roomId/posts', to: routes.room },
  { from: '/events/:roomId/posts', to: routes.room },
  { from: '/loops/:id/search', to: routes.search },
  { from: '/loops/:roomId', to: routes.room },
  { from: '/users/0/search', to: routes.search },
  { from: '/archived/:roomId', to: routes.roomArchived },
  { from: '/members/:userId/profiles', to: routes.profile },
  { from: routes.platform, to: routes.miniAppManagement },

  {
    path: [routes.profile, routes.subscribed, routes.profileNotifications],
    screen: 'ProfileView',
  },
  { path: [routes.chatRoom], screen: 'ChatView' },
  { path: [routes.forms], screen: 'FormList', acl: appAdmin },
  { path: [routes.editForm], screen: 'FormBuilder', acl: appAdmin },
  {
    path: [
      routes.home,
      routes.explicitHome,
      routes.homePost,
      routes.homePosts,
      routes.posts,
      routes.post,
    ],
    screen: 'HomeView',
  },
  {
    path: [routes.notifications, routes.notificationsPost],
    screen: 'HomeView',
    props: { selectedTab: 1 },
  },
  { from: '/notifications/posts', to: routes.notifications },
  {
    path: [
      routes.roomArchivedPost,
      routes.roomArchived,
      routes.roomMember,
      routes.roomPost,
      routes.room,
    ],
    isPrefix: true,
    screen: 'RoomViews',
  },
  { from: '/rooms', to: routes.roomCreator },
  {
    path: [routes.bookmarkPost, routes.bookmarks],
    isPrefix: true,
    screen: 'PostViews',
    props: { type: 'bookmarks' },
  },
  {
    path: [routes.featurePost, routes.featuredPosts],
    isPrefix: true,
    screen: 'PostViews',
    props: { type: 'featuredPosts' },
  },
  {
    path: [routes.privatePost, routes.privatePosts],
    isPrefix: true,
    screen: 'PostViews',
    props: { type: 'privatePosts' },
  },
  { path: [routes.search, routes.searchPost, routes.searchMember], screen: 'SearchView' },
  { from: '/search/posts', to: routes.search },
  { path: [routes.taskDashboard], screen: 'TaskDashboard' },
  { path: [routes.myTrainingDashboard], screen: 'MyTrainingDashboard' },
  { path: [routes.trainingDashboard], screen: 'TrainingDashboard' },
  { path: [routes.calendar], screen: 'CalendarView' },
  { path: [routes.auditlog], screen: 'AuditLogView', acl: superAdmin },
  { path: [routes.engagementAnalytics], screen: 'EngagementAnalyticsView', acl: appAdmin },
  { path: [routes.memberManagement], screen: 'MemberManagementView' },
  { path: [routes.menuEditor], screen: 'MenuEditor', acl: appAdmin },
  { path: [routes.collection], screen: 'CollectionView' },
  { path: [routes.support], screen: 'SupportView' },
  {
    path: [routes.pluginManager, routes.customPlugins, routes.menuLinksPlugins],
    screen: 'PluginManager',
    acl: appAdmin,
  },
  {
    path: [
      routes.brandingPage,
      routes.brandingThemePage,
      routes.brandingLogoPage,
      routes.brandingHomepage,
      '/created/customizeicons',
    ],
    screen: 'BrandingView',
  },
  { path: [routes.badges], screen: 'BadgesView', acl: appAdmin },
  { path: [routes.newsletter], screen: 'NewsletterView', acl: appAdmin },
  {
    path: [routes.prerequisites, routes.prerequisitesPosts, routes.prerequisitesPost],
    screen: 'Prerequisites',
  },
  { path: [routes.miniAppManagement], screen: 'MiniAppManagement' },
  {
    path: [routes.scheduled, routes.scheduledPost],
    screen: 'PostViews',
    props: { type: 'scheduledPostDrafts' },
  },
  { path: [routes.languages], screen: 'LanguageAdmin', acl: superAdmin },
  { path: [routes.collections], screen: 'CollectionsDashboard', acl: appAdmin },
];
