/**
 * Phrases around the screens: menu, profile, favorites, themes and bad links. Both route errors
 * say that the user is already back on the home page, so they fit only after the redirect. %{name}
 * opens the favorites messages, so no article precedes it.
 */
export const frame = {
  create_chat: 'Chat erstellen',
  create_direct_message: 'Direktnachricht schreiben',
  edit_menu: 'Menü bearbeiten',
  find_rooms: 'Räume suchen …',
  mobile_route_error: 'Diesen Link gibt es nur am Computer. Du bist wieder auf der Startseite.',
  my_profile: 'Mein Profil',
  name_added_to_favorites: '%{name} ist jetzt in deinen Favoriten.',
  name_removed_from_favorites: '%{name} ist nicht mehr in deinen Favoriten.',
  notifications: 'Benachrichtigungen',
  plugin_invalid_route:
    'Dieser Link führt zu einer Seite, die es nicht gibt. Du bist wieder auf der Startseite.',
  reload_loader: 'Konto wird gewechselt …',
  show_hide_theme_settings: 'Ein- und ausblenden, gestalten',
  subscriptions: 'Abos',
  switch_to_dark_mode: 'Dunkles Design',
  switch_to_light_mode: 'Helles Design',
};
