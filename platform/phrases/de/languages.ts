export const languages = {
  create_new_language: 'Sprache hinzufügen',
  created_new_language: 'Die Sprache wurde hinzugefügt.',
  filter_language: 'Text suchen',
  language_admin_blurb:
    'Doppelklicken, um einen Text zu ändern, oder leeren, um den ursprünglichen wiederherzustellen. Mitglieder sehen ihn, wenn sie die App das nächste Mal öffnen.',
  language_already_exists_warning:
    'Die Sprache konnte nicht hinzugefügt werden. Vielleicht gibt es sie schon.',
  language_changes_saved: 'Der Text wurde gespeichert.',
};
