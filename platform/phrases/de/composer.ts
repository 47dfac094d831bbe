export const composer = {
  post: 'Beitrag',
  private: 'Privat',
  publish: 'Veröffentlichen',
  room: 'Raum',
  folder: 'Ordner',
  change_protected_post_type_message:
    'Wenn du die Art des Beitrags änderst (%{post_type}), wird der gespeicherte Entwurf gelöscht. Dein Text wird in den neuen Beitrag übernommen.',
  view_drafts: 'Entwürfe ansehen',
  unsaved_draft: 'Nicht gespeichert',
  error_saving_draft: 'Speichern fehlgeschlagen',
  draft_saved: 'Entwurf gespeichert!',
  loading_draft: 'Entwurf wird geladen …',
  draft_not_loaded: 'Der Entwurf konnte nicht geladen werden.',
  draft_not_kept:
    'Der Entwurf konnte nicht gespeichert werden. Prüfe, ob ein Raum und ein Ordner gewählt sind und ob du online bist, und versuche es erneut.',
  loading_folder: 'Ordner werden geladen …',
  create_event_post_message: 'Wähle einen Raum für deinen Termin.',
  pm_head: 'An',
  email_address_or_names: 'Namen oder E-Mail-Adressen',
  recipient_required: 'Gib mindestens einen Empfänger an.',
  folder_edit_warning_message: 'nur Ordner mit demselben Formular',
  publishing_post: 'Beitrag wird veröffentlicht …',
  error_creating_draft:
    'Der Entwurf konnte nicht erstellt werden. Bitte prüfe, ob der Beitrag einen Inhalt hat.',
  error_publishing_post: 'Der Beitrag konnte nicht veröffentlicht werden.',
  check_your_connection: 'Prüfe die Verbindung und versuche es erneut.',
  series_is_updating:
    'Das Aktualisieren der Terminserie kann etwas dauern. Danach kannst du die zugehörigen Beiträge wieder bearbeiten.',
  discard_draft_message: 'Möchtest du den Entwurf für später behalten oder verwerfen?',
  published_draft_not_discarded:
    'Dieser Entwurf ist schon veröffentlicht oder geplant. Der Beitrag wurde deshalb nicht gelöscht.',
  draft_was_published:
    'Dieser Entwurf wurde inzwischen veröffentlicht oder geplant. Dein Text bleibt hier als neuer Beitrag.',
  draft_was_deleted:
    'Dieser Entwurf wurde inzwischen gelöscht. Dein Text bleibt hier als neuer Beitrag.',
  commented_post_is_gone:
    'Der Beitrag wurde gelöscht. Was du darunter geschrieben hast, ist noch da: Mit „Neuer Beitrag“ schreibst du weiter.',
  edited_post_is_gone:
    '„%{title}“ wurde gelöscht, während du abgemeldet warst. Dein Text ist noch da: Mit „Neuer Beitrag“ schreibst du weiter.',
  uploads_will_be_lost: 'Dateien, die noch nicht fertig hochgeladen sind, gehen verloren.',
  keep_draft: 'Entwurf behalten',
  discard_draft: 'Entwurf verwerfen',
  switch_room_header: 'In einen anderen Raum verschieben',
  switch_room_on_edit_error:
    'Dieser Ordner verwendet ein anderes Formular. Der Beitrag kann nicht dorthin verschoben werden.',
  switch_room_on_draft_warning:
    'Dieser Ordner verwendet ein anderes Formular. Beim Wechsel wird dein Entwurf gelöscht und ein leerer begonnen.',
  switch_room_from_private_draft_warning:
    'Dein Text wird in einen neuen Entwurf in diesem Ordner übernommen, soweit das Formular dieselben Felder hat.',
  switch_room_button_text: 'Raum wechseln',
};
