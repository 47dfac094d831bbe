/** A post's thread of comments. */
export const commentThread = {
  comments: 'Comments',
  comments_turned_off: 'Comments are turned off for this post.',
  deleted_comment: 'This comment was deleted.',
  load_more_replies: 'Load more replies',
  load_replies: 'Load replies',
  loading_comments: 'Loading comments',
};
