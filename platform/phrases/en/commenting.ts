/** Writing, editing and deleting comments. */
export const commenting = {
  comment_publish_error: 'Your comment could not be posted. Please try again.',
  delete_comment: 'Delete comment',
  discard_comment_draft: 'Discard your draft?',
  discard_comment_draft_message:
    'You have started a comment that is not posted yet. It will be lost if you continue.',
  discard_comment_updates: 'Discard changes',
  discard_comment_updates_message: 'Your changes to the comment will be lost if you continue.',
  discard_updates: 'Discard changes',
  draft_discarded: 'Draft discarded',
  edit_comment: 'Edit comment',
  notify_loop: 'Notify the room',
  post_comment: 'Post comment',
  post_reply: 'Post reply',
  posting_comment: 'Posting comment',
  report_comment: 'Report comment',
  type_your_comment: 'Type your comment',
  type_your_reply: 'Type your reply',
  update_comment: 'Update comment',
  updating_comment: 'Updating comment',
};
