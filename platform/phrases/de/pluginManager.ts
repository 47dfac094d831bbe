/**
 * Creating, listing and deleting plugins and menu links. The delete question warns that the plugin
 * goes away for all members, and plugin_link_access_notice gives a missing permission only as a
 * possible cause.
 */
export const pluginManager = {
  active: 'Aktiv',
  create_plugin: 'Plugin erstellen',
  custom_label: 'Eigene Bezeichnung',
  custom_plugins: 'Eigene Plugins',
  delete_plugin_confirm_message: 'Dieses Plugin löschen? Es verschwindet für alle Mitglieder.',
  loading_all_plugins: 'Plugins werden geladen …',
  menu_link_plugins: 'Menülinks',
  new_link: 'Neuer Link',
  new_plugin: 'Neues Plugin',
  plugin_custom_settings: 'Plugin-Einstellungen',
  plugin_link_access_notice:
    'Der Link konnte nicht geöffnet werden. Vielleicht fehlt dir die Berechtigung.',
  select_plugin_type: 'Plugin-Typ',
};
