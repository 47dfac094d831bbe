/**
 * A room's details, its groups, and joining, leaving or deleting it. The questions spell out the
 * consequences: joining puts the room in the menu, leaving takes it out of the menu and off the
 * home page, and deleting removes its posts for everyone. Keep them true when those actions
 * change. Texts say "Raum" even where an id says loop.
 */
export const roomInfo = {
  about_the_room: 'Über diesen Raum',
  delete_room_confirmation:
    'Diesen Raum mit allen Beiträgen für alle löschen? Das lässt sich nicht rückgängig machen.',
  export_member_list: 'Mitgliederliste exportieren',
  folders: 'Ordner',
  groups: 'Gruppen',
  join_room_confirmation: 'Möchtest du diesem Raum beitreten? Er erscheint dann in deinem Menü.',
  leave_room_confirmation:
    'Möchtest du diesen Raum verlassen? Er verschwindet dann aus deinem Menü und von deiner Startseite.',
  loading_groups: 'Gruppen werden geladen …',
  loading_more_groups: 'Weitere Gruppen werden geladen …',
  loading_settings: 'Einstellungen werden geladen …',
  loop_owners: 'Eigentümer des Raums',
  no_groups_found: 'Keine Gruppen gefunden',
  nothing_is_selected: 'Es ist nichts ausgewählt',
  options: 'Optionen',
  pages: 'Seiten',
  select_an_item_to_read: 'Wähle einen Eintrag aus, um ihn zu lesen',
  select_menu_category: 'Menükategorie auswählen',
  show_more: 'Mehr anzeigen',
  you_are_now_a_member_of_room: 'Du bist jetzt Mitglied dieses Raums.',
};
