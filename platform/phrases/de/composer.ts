export const composer = {
  post: 'Beitrag',
  private: 'Privat',
  publish: 'Veröffentlichen',
  room: 'Raum',
  folder: 'Ordner',
  change_protected_post_type_message:
    'Der Wechsel der Beitragsart (%{post_type}) löscht den gespeicherten Entwurf. Der Text wird in den neuen Beitrag übernommen.',
  view_drafts: 'Entwürfe ansehen',
  unsaved_draft: 'Nicht gespeichert',
  error_saving_draft: 'Speichern fehlgeschlagen',
  draft_saved: 'Entwurf gespeichert!',
  loading_draft: 'Entwurf wird geladen …',
  draft_not_loaded: 'Der Entwurf konnte nicht geladen werden.',
  draft_not_kept:
    'Der Entwurf konnte nicht gespeichert werden. Bitte Raum, Ordner und Verbindung prüfen und erneut versuchen.',
  loading_folder: 'Ordner werden geladen …',
  create_event_post_message: 'Bitte einen Raum für den Termin wählen.',
  pm_head: 'An',
  email_address_or_names: 'Namen oder E-Mail-Adressen',
  recipient_required: 'Bitte mindestens einen Empfänger angeben.',
  folder_edit_warning_message: 'nur Ordner mit demselben Formular',
  publishing_post: 'Beitrag wird veröffentlicht …',
  error_creating_draft:
    'Der Entwurf konnte nicht angelegt werden. Bitte prüfen, ob der Beitrag einen Inhalt hat.',
  error_publishing_post: 'Der Beitrag konnte nicht veröffentlicht werden.',
  check_your_connection: 'Bitte die Verbindung prüfen und erneut versuchen.',
  series_is_updating:
    'Das Aktualisieren der Terminserie kann etwas dauern. Danach lassen sich die zugehörigen Beiträge wieder bearbeiten.',
  discard_draft_message: 'Den Entwurf für später behalten oder verwerfen?',
  uploads_will_be_lost: 'Dateien, die noch nicht fertig hochgeladen sind, gehen verloren.',
  keep_draft: 'Entwurf behalten',
  discard_draft: 'Entwurf verwerfen',
  switch_room_header: 'In einen anderen Raum verschieben',
  switch_room_on_edit_error:
    'Dieser Ordner verwendet ein anderes Formular. Der Beitrag kann nicht dorthin verschoben werden.',
  switch_room_on_draft_warning:
    'Dieser Ordner verwendet ein anderes Formular. Der Wechsel löscht den Entwurf und beginnt einen leeren.',
  switch_room_from_private_draft_warning:
    'Der Text wird in einen neuen Entwurf in diesem Ordner übernommen, soweit das Formular dieselben Felder hat.',
  switch_room_button_text: 'Raum wechseln',
};
