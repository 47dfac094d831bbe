export const common = {
  cancel: 'Abbrechen',
  chat_upload_failed: 'Diese Datei konnte nicht gesendet werden.',
  close: 'Schließen',
  confirm: 'Bestätigen',
  dialog: 'Dialog',
  dialog_not_built_yet: 'Diesen Dialog gibt es noch nicht.',
  nobody: 'Niemand',
  offline: 'Offline',
  online: 'Online',
  page_not_available_yet: 'Diese Seite gibt es noch nicht.',
  please_wait: 'Einen Moment bitte …',
  remove: 'Entfernen',
};
