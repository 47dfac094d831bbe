/** The plugin manager, and the frame around every plugin's settings. */
export const pluginManager = {
  active: 'Active',
  create_plugin: 'Create plugin',
  custom_label: 'Custom label',
  custom_plugins: 'Custom plugins',
  delete_plugin_confirm_message: 'Delete this plugin? It disappears for all members.',
  loading_all_plugins: 'Loading plugins…',
  menu_link_plugins: 'Menu links',
  new_link: 'New link',
  new_plugin: 'New plugin',
  plugin_custom_settings: 'Plugin settings',
  plugin_link_access_notice: 'This link could not be opened. You may not have access to it.',
  select_plugin_type: 'Plugin type',
};
