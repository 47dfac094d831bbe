/** Uploading and editing attachments. */
export const uploads = {
  add_a_caption: 'Add a caption',
  add_a_header: 'Add a heading',
  attachment_caption: 'Caption of %{name}',
  attachment_move_down: 'Move down',
  attachment_move_up: 'Move up',
  attachment_options: 'Options for %{name}',
  remove_named: 'Remove %{name}',
  attachment_removed: 'Attachment removed',
  attachment_restore: 'Restore %{name}',
  attachment_uploading: 'Uploading %{name}',
  file_size_error: 'This file is too large. The limit is 2 GB.',
  file_upload_error: 'The file could not be uploaded.',
  remove_inline_attachment_warning: 'This image is part of the text and will be removed there too.',
  value_copy: 'Copy',
};
