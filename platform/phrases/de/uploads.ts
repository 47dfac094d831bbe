/**
 * Captions and errors for uploaded files. The 2 GB limit is fixed text, so change it together with
 * the real limit.
 */
export const uploads = {
  add_a_caption: 'Beschriftung hinzufügen',
  add_a_header: 'Überschrift hinzufügen',
  attachment_removed: 'Anhang entfernt',
  file_size_error: 'Diese Datei ist zu groß. Erlaubt sind 2 GB.',
  file_upload_error: 'Die Datei konnte nicht hochgeladen werden.',
  remove_inline_attachment_warning: 'Dieses Bild steht im Text und wird auch dort entfernt.',
};
