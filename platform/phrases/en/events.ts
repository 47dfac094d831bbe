/** The event editor. */
export const events = {
  attendance_and_cancellation_settings: 'Attendance and cancellations',
  attendence_lockout_date: 'Answers close',
  cancellation_lockout_date: 'Cancellations close',
  make_recurring: 'Custom repeat',
  ok: 'OK',
  prevent_cancellations_after_specified_time: 'Prevent cancellations after a set time',
  repeat: 'Repeat',
  rsvp_no_longer_accepted_after_specified_time: 'Accept no answers after a set time',
};
