/** The event editor. */
export const events = {
  attendance_and_cancellation_settings: 'Attendance and cancellations',
  attendence_lockout_date: 'Answers close',
  cancellation_lockout_date: 'Cancellations close',
  make_recurring: 'Custom repeat',
  ok: 'OK',
  prevent_cancellations_after_specified_time: 'Prevent cancellations after a set time',
  reminder_hours: 'Hours before the event',
  remove_reminder: 'Remove reminder',
  repeat: 'Repeat',
  repeat_last_day: 'Last day',
  repeat_occurrences: 'Number of occurrences',
  repeat_unit: 'Unit',
  rsvp_no_longer_accepted_after_specified_time: 'Accept no answers after a set time',
  series_can_lose_answers:
    'With this date or rule, later occurrences can be deleted together with the answers to them. Publish it anyway?',
};
