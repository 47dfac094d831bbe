/** Writing a new post. */
export const composer = {
  post: 'Post',
  private: 'Private',
  publish: 'Publish',
  room: 'Room',
  folder: 'Folder',
  change_protected_post_type_message:
    'Changing this to a %{post_type} post deletes the saved draft. Your text is carried over to the new post.',
  view_drafts: 'View drafts',
  unsaved_draft: 'Unsaved changes',
  error_saving_draft: 'Draft not saved',
  draft_saved: 'Draft Saved!',
  loading_draft: 'Loading draft…',
  draft_not_loaded: 'The draft could not be loaded.',
  draft_not_kept:
    'The draft could not be saved. Check that it has a room and a folder and that you are online, then try again.',
  loading_folder: 'Loading folders…',
  create_event_post_message: 'Choose a room for your event.',
  pm_head: 'To',
  email_address_or_names: 'Names or e-mail addresses',
  recipient_required: 'Add at least one recipient.',
  folder_edit_warning_message: 'only folders with the same form',
  publishing_post: 'Publishing post…',
  error_creating_draft: 'Error creating post draft. Please verify that post has any content.',
  error_publishing_post: 'Error publishing post.',
  check_your_connection: 'Check your connection and try again.',
  series_is_updating:
    'Updating recurring event may take some time. You will be able to edit associated posts once the processing is completed',
  discard_draft_message: 'Keep this draft to finish it later, or discard it?',
  published_draft_not_discarded:
    'This draft has already been published or scheduled, so the post was not deleted.',
  draft_was_published:
    'This draft has been published or scheduled in the meantime. Your text stays here as a new post.',
  draft_was_deleted:
    'This draft has been deleted in the meantime. Your text stays here as a new post.',
  commented_post_is_gone:
    'The post has been deleted. What you were writing under it is kept: press “New post” to go on with it.',
  edited_post_is_gone:
    '“%{title}” has been deleted while you were signed out. Your text is kept: press “New post” to go on with it.',
  uploads_will_be_lost: 'Files that have not finished uploading will be lost.',
  keep_draft: 'Keep draft',
  discard_draft: 'Discard draft',
  switch_room_header: 'Move to another room',
  switch_room_on_edit_error: 'This folder uses a different form, so the post can’t be moved there.',
  switch_room_on_draft_warning:
    'This folder uses a different form. Switching deletes your draft and starts an empty one.',
  switch_room_from_private_draft_warning:
    'Your text moves to a new draft in this folder, as far as its form has the same fields.',
  switch_room_button_text: 'Switch room',
};
