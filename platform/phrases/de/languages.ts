/**
 * Adding languages and rewording single texts. The blurb describes how the editor behaves: a
 * double click edits, an emptied text restores the original. Change it whenever that behavior
 * changes.
 */
export const languages = {
  create_new_language: 'Sprache hinzufügen',
  created_new_language: 'Die Sprache wurde hinzugefügt.',
  filter_language: 'Text suchen',
  language_admin_blurb:
    'Doppelklicke auf einen Text, um ihn zu ändern, oder leere ihn, um den ursprünglichen wiederherzustellen. Mitglieder sehen die Änderung, wenn sie die App das nächste Mal öffnen.',
  language_already_exists_warning:
    'Die Sprache konnte nicht hinzugefügt werden. Vielleicht gibt es sie schon.',
  language_changes_saved: 'Der Text wurde gespeichert.',
};
