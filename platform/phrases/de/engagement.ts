/**
 * Usage statistics of members, rooms, posts and plugins. The placeholder %{appName} is
 * case-sensitive and must keep its capital N, as in English.
 */
export const engagement = {
  compiling_your_data: 'Die Daten werden zusammengestellt. Das dauert einen Moment.',
  custom_range: 'Eigener Zeitraum',
  daily_activity: 'Aktivität pro Tag',
  engagement_analytics: 'Nutzungsstatistik',
  most_active_plugins: 'Meistgenutzte Plugins',
  most_active_posts: 'Beiträge mit der meisten Aktivität',
  most_active_rooms: 'Räume mit der meisten Aktivität',
  plugin: 'Plugin',
  support: 'Support für %{appName}',
};
