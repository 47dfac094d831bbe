export const common = {
  cancel: 'Abbrechen',
  close: 'Schließen',
  confirm: 'Bestätigen',
  please_wait: 'Einen Moment bitte …',
};
