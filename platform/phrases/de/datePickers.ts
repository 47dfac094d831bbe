export const datePickers = {
  date_choose: 'Datum wählen',
  today: 'Heute',
  date_previous_month: 'Voriger Monat',
  date_next_month: 'Nächster Monat',
  date_invalid: 'Bitte ein Datum im Format %{detail} eingeben.',
  date_too_early: 'Das früheste mögliche Datum ist %{detail}.',
  date_too_late: 'Das späteste mögliche Datum ist %{detail}.',
  time_of_day: 'Uhrzeit',
  time_choose: 'Uhrzeit wählen',
  edit_custom_range: 'Eigener Zeitraum',
  start_date: 'Startdatum',
  end_date: 'Enddatum',
};
