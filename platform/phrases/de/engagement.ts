export const engagement = {
  compiling_your_data: 'Die Daten werden zusammengestellt. Das dauert einen Moment.',
  custom_range: 'Eigener Zeitraum',
  daily_activity: 'Aktivität pro Tag',
  engagement_analytics: 'Nutzungsstatistik',
  most_active_plugins: 'Meistgenutzte Plugins',
  most_active_posts: 'Aktivste Beiträge',
  most_active_rooms: 'Aktivste Räume',
  period: 'Zeitraum',
  plugin: 'Plugin',
  support: 'Support für %{appName}',
};
