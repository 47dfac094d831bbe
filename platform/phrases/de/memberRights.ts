/**
 * Copying one member's permissions to another, and setting a member's rooms and groups. The home
 * feed blurb explains the "Ausblenden" and "Fixieren" choices by using the same words, so reword
 * the labels and the blurb together.
 */
export const memberRights = {
  copy_permissions: 'Berechtigungen kopieren',
  copy_permissions_header: 'Was kopiert wird',
  hide: 'Ausblenden',
  homefeed_dashboard_blurb:
    'Ein ausgeblendeter Raum erscheint nur dann auf der Startseite, wenn ein Mitglied ihn hinzufügt. Ist er fixiert, können Mitglieder das nicht ändern.',
  loading_user_rooms: 'Räume werden geladen',
  lock: 'Fixieren',
  make_owner: 'Zum Eigentümer machen',
  room_membership: 'Räume',
  search_rooms_placeholder: 'Raum suchen',
  select_user_to_copy_permissions_from: 'Berechtigungen kopieren von',
  select_user_to_copy_permissions_to: 'Übertragen auf',
  user_groups: 'Gruppen',
};
