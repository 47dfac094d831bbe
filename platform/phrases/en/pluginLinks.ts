export const pluginLinks = {
  custom_plugin_link_error_message: 'Only support can change the advanced settings of this link.',
  remove_link_parameter: 'Remove parameter',
  send_session: 'Send session',
};
