/**
 * Answer deadlines and repeats of an event. The id attendence_lockout_date is spelled the same way
 * in English, so rename it in both places or in neither.
 */
export const events = {
  attendance_and_cancellation_settings: 'Zusagen und Absagen',
  attendence_lockout_date: 'Zusagen möglich bis',
  cancellation_lockout_date: 'Absagen möglich bis',
  make_recurring: 'Eigene Wiederholung',
  ok: 'OK',
  prevent_cancellations_after_specified_time: 'Absagen ab einem Zeitpunkt sperren',
  repeat: 'Wiederholen',
  rsvp_no_longer_accepted_after_specified_time: 'Zusagen ab einem Zeitpunkt sperren',
};
