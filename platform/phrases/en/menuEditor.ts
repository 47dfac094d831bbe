/**
 * Texts for editing the global menu, its categories, links and start pages. The introduction
 * promises that edits stay without effect for others until they are saved, so the wording has to
 * change if saving ever does.
 */
export const menuEditor = {
  confirm_and_switch_back: 'Confirm and switch back',
  create_new_category: 'Create new category',
  edit_category: 'Edit category',
  edit_landing_zone: 'Edit landing zone',
  edit_link: 'Edit link',
  find_menu_items: 'Find menu items…',
  global_menu_editor_details:
    'Choose a link to move or hide it, or the pencil of a category to edit that. Nothing changes for anyone until you save.',
  global_menu_editor_welcome: 'Global menu editor',
  loading_menu_editor: 'Loading the menu editor…',
  menu_changes_saved: 'Menu changes saved',
  menu_start_pages: 'Start pages',
  switch_account: 'Switch account',
};
