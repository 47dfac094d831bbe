export const memberRights = {
  copy_permissions: 'Rechte kopieren',
  copy_permissions_header: 'Was kopiert wird',
  hide: 'Ausblenden',
  homefeed_dashboard_blurb:
    'Ein ausgeblendeter Raum erscheint nur auf der Startseite, wenn ein Mitglied ihn hinzufügt. Ist er gesperrt, können Mitglieder das nicht ändern.',
  loading_user_rooms: 'Räume werden geladen',
  lock: 'Sperren',
  make_owner: 'Als Eigentümer',
  room_membership: 'Räume',
  search_rooms_placeholder: 'Raum suchen',
  select_user_to_copy_permissions_from: 'Rechte kopieren von',
  select_user_to_copy_permissions_to: 'Übertragen auf',
  user_groups: 'Gruppen',
};
