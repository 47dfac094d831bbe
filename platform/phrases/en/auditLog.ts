/**
 * Filtering the audit log. The times read as one span, "From" to "Until".
 */
export const auditLog = {
  apply_filters: 'Apply filters',
  audit_log: 'Audit log',
  clear_filters: 'Clear filters',
  end_time: 'Until',
  number_of_rows: 'Number of rows',
  search_filters: 'Search filters',
  show_search_filters: 'Show search filters',
  start_time: 'From',
  user_id: 'User ID',
};
