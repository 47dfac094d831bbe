/**
 * Options of a menu link that opens a plugin.
 */
export const pluginLinks = {
  custom_plugin_link_error_message:
    'Die erweiterten Einstellungen dieses Links kann nur der Support ändern.',
  send_session: 'Sitzung mitsenden',
};
