/**
 * Texts for reports on a post's responses and for reminders. "Notify all" has two confirmations,
 * one for everybody yet to respond and one for assigned members.
 */
export const viewerInput = {
  email_csv: 'E-mail a CSV report',
  generating_report_msg: 'Your report is being generated and will arrive by e-mail.',
  notify_all: 'Notify all',
  all_members_notified: 'Everybody who has not responded has been notified',
  assigned_members_notified: 'The assigned members have been notified',
  send_message_to_attendees: 'Send a message to attendees',
};
