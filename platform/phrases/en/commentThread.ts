/** A post's thread of comments. */
export const commentThread = {
  comments: 'Comments',
  comments_not_loaded: 'The latest comments could not be loaded.',
  comments_turned_off: 'Comments are turned off for this post.',
  deleted_comment: 'This comment was deleted.',
  load_more_replies: 'Load more replies',
  load_previous_comments: 'Load previous comments',
  load_replies: 'Load replies',
  loading_comments: 'Loading comments',
  more_comments_not_loaded: 'The comments could not be loaded. Please try again.',
};
