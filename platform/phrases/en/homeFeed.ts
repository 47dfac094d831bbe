/** The home feed, the notifications and the rows of posts in them. */
export const homeFeed = {
  all_posts: 'All posts',
  archived: 'Archived',
  due_date: 'Due %{date}',
  filter: 'Filter',
  highlights: 'For you',
  home_header: 'What’s new',
  home_welcome_header: 'Welcome to %{appname}',
  loading_notifications: 'Loading notifications…',
  loading_posts: 'Loading posts…',
  mark_all_read: 'Mark all read',
  personalize: 'Personalize',
  private_post: 'Private post',
  reindex_private_posts: 'Renew the search entries of all private posts?',
  scheduled: 'Scheduled',
  show_only_unread: 'Only unread',
  updated: 'Updated',
};
