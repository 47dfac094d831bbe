/** The single post view and its actions. */
export const post = {
  archived_post_message: 'This post is in the archive.',
  discard_changes: 'Discard changes',
  edited: 'edited',
  err_removed: 'This was removed, or it isn’t open to you.',
  loading_post_details: 'Loading the post…',
  post_deleted: 'This post has been deleted.',
  post_details_error_message: 'The rest of this post could not be loaded.',
  recurring_event: 'Recurring event',
  reindex_individual_label: 'Renew the search entry of the %{type} “%{name}”?',
  rendering_post: 'Opening the post…',
  scheduled_for: 'Scheduled for',
  subscribe: 'Follow',
  subscribed: 'Following',
  view_post: 'View post',
  you_reached_the_end: 'You have reached the end',
};
