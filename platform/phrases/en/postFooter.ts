/** Likes and views of posts and comments. */
export const postFooter = {
  comment: 'Comment',
  failed_to_fetch: 'Error: failed to fetch',
  likes: 'Likes',
  list_loading: 'Loading...',
  no_one: 'No one',
  notify_all_unread_users: 'Notify all unread members',
  unread_members_notified: 'All unread members have been notified',
  views: 'Views',
  views_before_last_edit: 'Views before last edit',
  views_read: 'Read',
  views_unread: 'Unread',
};
