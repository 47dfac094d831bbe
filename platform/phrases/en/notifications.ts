/** The reason shown for a notification, by its kind. */
export const notifications = {
  notification_added_to_room: 'added you to a room',
  notification_chat: 'new message',
  notification_following_post: 'updated a post',
  notification_following_user: 'new post by somebody you follow',
  notification_like: 'likes your post',
  notification_mentioned: 'mentions you',
  notification_private_message: 'private post for you',
  notification_replied_to_comment: 'answers your comment',
  notification_replied_to_post: 'new comment',
  notification_subscribed_folder: 'new post in a folder you follow',
  notification_subscribed_loop: 'new post in a room you follow',
  notification_subscribed_search: 'new post for a search you follow',
  notification_targeted: 'please read this post',
  notification_task_assigned: 'new task for you',
};
