/**
 * Labels for choosing a custom range by its start and end date.
 */
export const datePickers = {
  edit_custom_range: 'Eigener Zeitraum',
  start_date: 'Startdatum',
  end_date: 'Enddatum',
};
