/** Uploading and editing attachments. */
export const uploads = {
  add_a_caption: 'Add a caption',
  add_a_header: 'Add a heading',
  attachment_removed: 'Attachment removed',
  file_size_error: 'This file is too large. The limit is 2 GB.',
  file_upload_error: 'The file could not be uploaded.',
  remove_inline_attachment_warning: 'This image is part of the text and will be removed there too.',
};
