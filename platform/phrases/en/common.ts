/** Labels shared by many screens and dialogs. */
export const common = {
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  done: 'Done',
  offline: 'Offline',
  please_wait: 'One moment, please…',
  remove: 'Remove',
};
