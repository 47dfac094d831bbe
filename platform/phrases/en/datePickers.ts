/** The date, time and range pickers. */
export const datePickers = {
  edit_custom_range: 'Custom range',
  start_date: 'Start date',
  end_date: 'End date',
};
