/**
 * Texts for a link's session option and its support-only advanced settings.
 */
export const pluginLinks = {
  custom_plugin_link_error_message: 'Only support can change the advanced settings of this link.',
  send_session: 'Send session',
};
