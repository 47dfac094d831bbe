/**
 * Reporting on and notifying the people asked by a post. all_members_notified means just those who
 * have not answered yet.
 */
export const viewerInput = {
  email_csv: 'CSV-Bericht per E-Mail senden',
  generating_report_msg: 'Der Bericht wird erstellt und kommt per E-Mail.',
  notify_all: 'Alle benachrichtigen',
  all_members_notified: 'Alle, die noch nicht geantwortet haben, wurden benachrichtigt',
  assigned_members_notified: 'Die zugewiesenen Mitglieder wurden benachrichtigt',
  send_message_to_attendees: 'Nachricht an Teilnehmende senden',
};
