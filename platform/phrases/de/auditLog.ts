export const auditLog = {
  action: 'Vorgang',
  apply_filters: 'Filter anwenden',
  audit_log: 'Protokoll',
  clear_filters: 'Filter leeren',
  end_time: 'Bis',
  number_of_rows: 'Zeilen pro Seite',
  option: 'Gegenstand',
  search_filters: 'Suchfilter',
  show_details: 'Einzelheiten zeigen',
  show_search_filters: 'Suchfilter zeigen',
  start_time: 'Von',
  user_id: 'Mitgliedsnummer',
};
