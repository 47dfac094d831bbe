/** Words that many screens and dialogs share. */
export const common = {
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  dialog: 'Dialog',
  page_not_available_yet: 'This page is not available yet.',
  please_wait: 'One moment, please…',
};
