/** The date, time and range pickers. */
export const datePickers = {
  date_choose: 'Choose date',
  today: 'Today',
  date_previous_month: 'Previous month',
  date_next_month: 'Next month',
  date_invalid: 'Enter a date as %{detail}.',
  date_too_early: 'The earliest possible date is %{detail}.',
  date_too_late: 'The latest possible date is %{detail}.',
  time_of_day: 'Time',
  time_choose: 'Choose time',
  edit_custom_range: 'Custom range',
  start_date: 'Start date',
  end_date: 'End date',
};
