/** Likes and views of posts and comments. */
export const postFooter = {
  comment: 'Comment',
  likes: 'Likes',
  notify_all_unread_users: 'Notify all unread members',
  views: 'Views',
};
