/**
 * Texts for a room's posts, for following its folders and for forwarding help desk mail. The first
 * forwarding text and the one for a moved post end in a colon because something is shown after
 * them; a translation has to leave that place open too.
 */
export const roomScreen = {
  settings: 'Settings',
  show_all_posts: 'Show all posts',
  archived_posts: 'Archived posts',
  loading_post: 'Loading post…',
  moved_post_message: 'This post has moved to another room. You can find it here:',
  subscribe_to_folder: 'Follow this folder',
  unsubscribe_from_folder: 'Stop following this folder',
  your_email_for_this_folder: 'Your e-mail address for this folder',
  help_desk_email_forwarding: 'Help desk e-mail forwarding',
  forwarding_address_blurb_first: 'Set up that mailbox to forward its messages to:',
  forwarding_address_blurb_second: 'Each forwarded message becomes a ticket in this folder.',
  copied_to_clipboard: 'Copied to clipboard',
};
