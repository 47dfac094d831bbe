/*
 * The steps for creating a room: a template first, then folders and options.
 */
import type { roomCreator as en } from '../en/roomCreator';

/**
 * Typed by the English table, so a missing or additional id here fails to compile, while the
 * wording stays free.
 */
export const roomCreator: typeof en = {
  auto_archive_options: 'Automatische Archivierung',
  continue_normal: 'Weiter',
  creating_new_room: 'Der Raum wird erstellt …',
  loading_room_templates: 'Vorlagen werden geladen …',
  pl_and_d_options: 'Startansicht des Raums',
  room_creator_folder_form_blurb:
    'Ordner gliedern die Beiträge des Raums. Jeder hat ein Formular, das bestimmt, was ein Beitrag darin enthält.',
  select_a_room_template_to_get_started:
    'Wähle zuerst eine Vorlage. Ordner und Optionen kannst du in den nächsten Schritten ändern.',
};
