/** A room's analytics page, the map and the data grid. */
export const analytics = {
  app_and_email: 'App and e-mail',
  email_only: 'E-mail only',
  engagement_method: 'How members are reached',
  low: 'Low',
  middle: 'Middle',
  most_viewed_posts: 'Most viewed posts',
  not_engaged: 'Not reached',
  overview: 'Overview',
  page_views: 'Page views',
  popular_attachments: 'Popular attachments',
  post_views: 'Post views',
  top: 'Top',
  unique: 'Unique',
  views_smart: '%{smart_count} view |||| %{smart_count} views',
  visitor_map: 'Visitor map',
};
