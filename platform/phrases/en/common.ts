/** Words that many screens and dialogs share. */
export const common = {
  cancel: 'Cancel',
  chat_upload_failed: 'This file could not be sent.',
  clear_field: 'Clear',
  close: 'Close',
  confirm: 'Confirm',
  dialog: 'Dialog',
  dialog_not_built_yet: 'This dialog is not available yet.',
  hide_password: 'Hide the password',
  nobody: 'Nobody',
  offline: 'Offline',
  online: 'Online',
  page_not_available_yet: 'This page is not available yet.',
  please_wait: 'One moment, please…',
  remove: 'Remove',
  show_password: 'Show the password',
};
