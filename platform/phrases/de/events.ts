export const events = {
  attendance_and_cancellation_settings: 'Zusagen und Absagen',
  attendence_lockout_date: 'Zusagen möglich bis',
  cancellation_lockout_date: 'Absagen möglich bis',
  make_recurring: 'Eigene Wiederholung',
  ok: 'OK',
  prevent_cancellations_after_specified_time: 'Absagen ab einem Zeitpunkt sperren',
  reminder_hours: 'Stunden vor dem Termin',
  remove_reminder: 'Erinnerung entfernen',
  repeat: 'Wiederholen',
  repeat_last_day: 'Letzter Tag',
  repeat_occurrences: 'Anzahl der Termine',
  repeat_unit: 'Einheit',
  rsvp_no_longer_accepted_after_specified_time: 'Zusagen ab einem Zeitpunkt sperren',
  series_can_lose_answers:
    'Mit diesem Datum oder dieser Regel können spätere Termine samt den Antworten darauf gelöscht werden. Trotzdem veröffentlichen?',
};
