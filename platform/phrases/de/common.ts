export const common = {
  cancel: 'Abbrechen',
  close: 'Schließen',
  confirm: 'Bestätigen',
  done: 'Fertig',
  offline: 'Offline',
  please_wait: 'Einen Moment bitte …',
  remove: 'Entfernen',
};
