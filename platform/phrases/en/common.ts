/** Words that many screens and dialogs share. */
export const common = {
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  please_wait: 'One moment, please…',
};
