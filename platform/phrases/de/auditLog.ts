export const auditLog = {
  apply_filters: 'Filter anwenden',
  audit_log: 'Protokoll',
  clear_filters: 'Filter zurücksetzen',
  end_time: 'Bis',
  number_of_rows: 'Zeilen pro Seite',
  search_filters: 'Suchfilter',
  show_search_filters: 'Suchfilter anzeigen',
  start_time: 'Von',
  user_id: 'Mitglieds-ID',
};
