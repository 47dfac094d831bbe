/** The dialogs that create and edit a group, and list its plugins. */
export const groupForm = {
  add_attribute: 'Add attribute',
  external_identifier: 'Identifier in the directory',
  group_changes_saved_confirm: 'The group has been saved',
  group_name: 'Name of the group',
  loading_more_plugins: 'Loading more plugins…',
  loading_plugins: 'Loading plugins…',
  loading_syncs: 'Loading syncs…',
  no_plugins_found: 'No plugins found',
  ou: 'Organizational unit',
  save_group: 'Save group',
  security: 'Security group',
  value_to_filter: 'Text to look for',
  what_type_of_group_is_this: 'What type of group is this?',
};
