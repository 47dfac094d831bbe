export const datePickers = {
  date_choose: 'Datum auswählen',
  today: 'Heute',
  date_previous_month: 'Vorheriger Monat',
  date_next_month: 'Nächster Monat',
  date_invalid: 'Gib das Datum im Format %{detail} ein.',
  date_too_early: 'Das früheste mögliche Datum ist %{detail}.',
  date_too_late: 'Das späteste mögliche Datum ist %{detail}.',
  time_of_day: 'Uhrzeit',
  time_choose: 'Uhrzeit auswählen',
  edit_custom_range: 'Eigener Zeitraum',
  start_date: 'Startdatum',
  end_date: 'Enddatum',
};
