/**
 * The editor's label for adding an attachment to a text.
 */
export const editor = {
  add_attachment: 'Anhang hinzufügen',
};
