/** The rich-text editor's toolbar and popups. */
export const editor = {
  add_attachment: 'Add attachment',
};
