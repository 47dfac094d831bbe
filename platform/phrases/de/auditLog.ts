export const auditLog = {
  action: 'Aktion',
  apply_filters: 'Filter anwenden',
  audit_log: 'Protokoll',
  clear_filters: 'Filter zurücksetzen',
  end_time: 'Bis',
  number_of_rows: 'Zeilen pro Seite',
  option: 'Objekt',
  search_filters: 'Suchfilter',
  show_details: 'Details anzeigen',
  show_search_filters: 'Suchfilter anzeigen',
  start_time: 'Von',
  user_id: 'Mitglieds-ID',
};
