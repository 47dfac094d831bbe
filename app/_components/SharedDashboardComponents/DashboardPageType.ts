/** The pages of a room, then the other screens that use the same frame. */
export const DashboardPageType = {
  details: 'details',
  analytics: 'analytics',
  events: 'events',
  helpdesk: 'helpdesk',
  policy: 'policy',
  tasks: 'tasks',
  training: 'training',
  appAnalytics: 'appAnalytics',
  miniAppManagement: 'miniAppManagement',
  groupManagement: 'groupManagement',
  roomToGroup: 'roomToGroup',
  languages: 'languages',
  homefeed: 'homefeed',
} as const;
export type DashboardPageType = keyof typeof DashboardPageType;

/** Show/hide settings on the server are named after these values, so they must not change. */
export const DashboardHeaderType = {
  ...DashboardPageType,
  trainingDashboard: 'trainingDashboard',
  collection: 'collection',
} as const;
export type DashboardHeaderType = keyof typeof DashboardHeaderType;
