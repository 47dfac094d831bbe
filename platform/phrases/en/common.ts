/** Words that many screens and dialogs share. */
export const common = {
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  dialog: 'Dialog',
  dialog_not_built_yet: 'This dialog is not available yet.',
  page_not_available_yet: 'This page is not available yet.',
  please_wait: 'One moment, please…',
};
