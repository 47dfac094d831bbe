/** The panes of the frame and what can go wrong with them. */
export const panes = {
  admin_buttons: 'Administration',
  admin_edit_theme: 'Choose what members see',
  admin_managed_back_end: 'Use the managed back end',
  admin_keep_cache: 'Keep the cache over reloads',
  admin_purge_cache: 'Delete the kept cache',
  missing_data: 'Could not be loaded: %{names}.',
  missing_menu: 'the menu',
  missing_plugins: 'links and plugins',
  missing_presence: 'who is online',
  missing_unread_counts: 'unread counts',
  panel_draft: 'Draft',
  panel_not_available_yet: 'This form is not available yet.',
  resize_list: 'Width of the list',
  resize_panel: 'Width of the panel',
};
