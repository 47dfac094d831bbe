/*
 * A room's member list, its owners, and adding or removing people. Names come first in the
 * messages, so %{name} can be filled in without an article or a case ending.
 */
import type { roomMembers as en } from '../en/roomMembers';

/**
 * The English type checks the ids but not the placeholders, so compare %{name} and %{smart_count}
 * by hand. Here |||| has no spaces around it: 1 gives "1 Raum", 3 gives "3 Räume".
 */
export const roomMembers: typeof en = {
  local: 'Lokal',
  sync: 'Synchronisiert',
  user_attributes: 'Profilfelder',
  owner: 'Eigentümer',
  member: 'Mitglied',
  smart_members: '%{smart_count} Mitglied||||%{smart_count} Mitglieder',
  smart_rooms: '%{smart_count} Raum||||%{smart_count} Räume',
  smart_plugins: '%{smart_count} Plugin||||%{smart_count} Plugins',
  room_members: 'Mitglieder des Raums',
  loading_members: 'Mitglieder werden geladen …',
  add_members: 'Mitglieder hinzufügen',
  updating_list: 'Liste wird aktualisiert …',
  profile: 'Profil',
  room_owner: 'Eigentümer des Raums',
  remove_from_room: 'Aus dem Raum entfernen',
  smart_user_is_now_a_room_admin: '%{name} ist jetzt Eigentümer dieses Raums.',
  smart_user_removed_as_room_admin: '%{name} ist nicht mehr Eigentümer dieses Raums.',
  smart_name_has_been_removed_from_this_room: '%{name} wurde aus diesem Raum entfernt.',
  room_creator_invite_blurb:
    'Wähle Personen oder ganze Gruppen, oder füge E-Mail-Adressen ein. Eigentümer können den Raum ändern und seine Mitglieder verwalten.',
  save_changes: 'Änderungen speichern',
};
