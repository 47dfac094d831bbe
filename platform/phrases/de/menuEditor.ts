/**
 * Editing the menu, either one's own or the one for everybody. The details text promises that
 * others see nothing until the menu is saved, and it names the pencil on a category, so it depends
 * on both the saving behavior and that icon.
 */
export const menuEditor = {
  confirm_and_switch_back: 'Bestätigen und zurückwechseln',
  create_new_category: 'Neue Kategorie erstellen',
  edit_category: 'Kategorie bearbeiten',
  edit_landing_zone: 'Sammelbereich bearbeiten',
  edit_link: 'Link bearbeiten',
  find_menu_items: 'Einträge suchen …',
  global_menu_editor_details:
    'Wähle einen Link, um ihn zu verschieben oder auszublenden, oder den Stift einer Kategorie, um sie zu bearbeiten. Für andere ändert sich erst etwas, wenn du speicherst.',
  global_menu_editor_welcome: 'Das Menü für alle bearbeiten',
  loading_menu_editor: 'Menü-Editor wird geladen …',
  menu_changes_saved: 'Menü gespeichert',
  menu_start_pages: 'Startseiten',
  switch_account: 'Konto wechseln',
};
