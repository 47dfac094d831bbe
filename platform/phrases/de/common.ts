export const common = {
  cancel: 'Abbrechen',
  close: 'Schließen',
  confirm: 'Bestätigen',
  dialog: 'Dialog',
  page_not_available_yet: 'Diese Seite gibt es noch nicht.',
  please_wait: 'Einen Moment bitte …',
};
