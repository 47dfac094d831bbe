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
  loading_draft: 'Loading draft…',
  loading_folder: 'Loading folders…',
  create_event_post_message: 'Choose a room for your event.',
  pm_head: 'To',
  email_address_or_names: 'Names or e-mail addresses',
  folder_edit_warning_message: 'only folders with the same form',
  publishing_post: 'Publishing post…',
  discard_draft_message: 'Keep this draft to finish it later, or discard it?',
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
