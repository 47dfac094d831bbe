/**
 * Actions and counters below a post, including the reminder to read.
 */
export const postFooter = {
  comment: 'Kommentieren',
  likes: 'Likes',
  notify_all_unread_users: 'Ans Lesen erinnern',
  views: 'Aufrufe',
};
