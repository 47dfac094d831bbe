import type { roomCreator as en } from '../en/roomCreator';

export const roomCreator: typeof en = {
  auto_archive_options: 'Automatisches Archivieren',
  back: 'Zurück',
  continue_normal: 'Weiter',
  creating_new_room: 'Der Raum wird erstellt …',
  loading_room_templates: 'Vorlagen werden geladen …',
  pl_and_d_options: 'Womit der Raum öffnet',
  room_creator_folder_form_blurb:
    'Ordner gliedern die Beiträge des Raums. Jeder hat ein Formular, das bestimmt, was ein Beitrag darin enthält.',
  select_a_room_template_to_get_started:
    'Zum Start eine Vorlage wählen. Ordner und Optionen lassen sich in den nächsten Schritten ändern.',
};
