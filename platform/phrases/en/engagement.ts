/**
 * Usage statistics for rooms, posts and plugins. Translations must repeat %{appName} exactly, or
 * the name is not filled in.
 */
export const engagement = {
  compiling_your_data: 'We are compiling your data. This takes a moment.',
  custom_range: 'Custom range',
  daily_activity: 'Daily activity',
  engagement_analytics: 'Engagement analytics',
  most_active_plugins: 'Most used plugins',
  most_active_posts: 'Most active posts',
  most_active_rooms: 'Most active rooms',
  plugin: 'Plugin',
  support: 'Support for %{appName}',
};
