/**
 * Inviting people by e-mail and choosing their role and rooms. invite_room_owner_info speaks of
 * rooms selected "unten", so the room picker has to stay below that text, or the wording must
 * change with the layout.
 */
export const invitations = {
  add_as_room_owner: 'Als Eigentümer der Räume hinzufügen',
  invite_account_role_info: 'Die Kontorolle bestimmt, was ein neues Mitglied verwalten darf.',
  invite_add_to: 'Hinzufügen zu',
  invite_cont_four: 'Neue Mitglieder finden in ihren E-Mails einen Link zum Anmelden.',
  invite_email_error: 'Diese Adresse gehört bereits einem Mitglied.',
  invite_four: 'Deine Einladungen wurden gesendet.',
  invite_room_owner_info:
    'Eigentümer verwalten die Mitglieder und die Einstellungen der Räume, die du unten auswählst.',
  send_invites: 'Einladungen senden',
};
