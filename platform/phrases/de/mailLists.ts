/**
 * Blocked senders and suppressed addresses. Counted texts hold singular and plural around ||||, in
 * the Polyglot manner: 1 gives "1 Mitglied gefunden", 5 gives "5 Mitglieder gefunden". Keep the
 * singular first.
 */
export const mailLists = {
  blacklist_add_button: 'Blockieren',
  blacklist_input_placeholder: 'name@beispiel.de oder @beispiel.de',
  email_suppression_explanation:
    'E-Mails an diese Adressen kamen zurück, daher gehen keine Benachrichtigungen mehr dorthin. Mehr erfahren',
  email_suppression_list_empty: 'Keine E-Mail-Adresse ist gesperrt.',
  filter_members: 'Mitglied suchen',
  reactivate: 'Entsperren',
  total_users: '%{smart_count} Mitglied insgesamt |||| %{smart_count} Mitglieder insgesamt',
  users_found: '%{smart_count} Mitglied gefunden |||| %{smart_count} Mitglieder gefunden',
};
