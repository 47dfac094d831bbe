/**
 * Listing, creating, previewing and deleting forms. Two texts stop in mid-sentence: form_is_used
 * ends with "für" and editing_forms_warning with "im jeweiligen", so the screen has to put the
 * missing words right after them. Placeholders sit inside German quotation marks: a formName of
 * Urlaub gives "Das Formular „Urlaub“ löschen?", so pass the name without quotes of its own.
 */
export const formList = {
  add_new_data: 'Eintrag hinzufügen',
  add_optional_key_value_pair: 'Option hinzufügen',
  confirm_delete: 'Formular löschen',
  create_form_choose_type_blurb:
    'Worum geht es in den Beiträgen? Alle Felder lassen sich danach ändern.',
  create_form_with_type: 'Neues Formular nach der Vorlage %{type}',
  create_new_form: 'Neues Formular',
  creating_form: 'Das Formular wird erstellt …',
  delete_form_final_warning:
    'Das Formular „%{formName}“ löschen? Das lässt sich nicht rückgängig machen.',
  delete_forms_warning: 'Solange es verwendet wird, lässt es sich nicht löschen.',
  editing_forms_warning: 'Änderungen gelten für alle Beiträge im jeweiligen',
  enable_form_preview: 'Vorschau anzeigen',
  failed_to_delete_form: 'Das Formular konnte nicht gelöscht werden.',
  form_is_used: 'Verwendet wird dieses Formular vom Typ „%{formName}“ für',
  form_list: 'Formulare',
  form_successfully_deleted: 'Das Formular wurde gelöscht.',
  loading_form: 'Das Formular wird geladen …',
  loading_forms: 'Die Formulare werden geladen …',
  quick_save_form: 'Erstellen',
  save_and_edit_form: 'Erstellen und bearbeiten',
  search_for_form: 'Nach Name, Typ oder ID suchen',
};
