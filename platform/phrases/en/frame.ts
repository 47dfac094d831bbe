/** Header, profile menu, sidebar and not-found pages. */
export const frame = {
  create_chat: 'Create chat',
  create_direct_message: 'Create direct message',
  edit_menu: 'Edit menu',
  find_rooms: 'Find rooms…',
  mobile_route_error: 'This link is only available on a computer. Redirected home.',
  my_profile: 'My profile',
  name_added_to_favorites: '%{name} was added to your favorites.',
  name_removed_from_favorites: '%{name} was removed from your favorites.',
  notifications: 'Notifications',
  plugin_invalid_route: 'This link leads to a page that does not exist. Redirected home.',
  reload_loader: 'Switching account…',
  show_hide_theme_settings: 'Show, hide and style',
  subscriptions: 'Subscriptions',
  switch_to_dark_mode: 'Dark mode',
  switch_to_light_mode: 'Light mode',
};
