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
  loading_draft: 'Entwurf wird geladen …',
  loading_folder: 'Ordner werden geladen …',
  create_event_post_message: 'Wähle einen Raum für deinen Termin.',
  pm_head: 'An',
  email_address_or_names: 'Namen oder E-Mail-Adressen',
  folder_edit_warning_message: 'nur Ordner mit demselben Formular',
  publishing_post: 'Beitrag wird veröffentlicht …',
  discard_draft_message: 'Möchtest du den Entwurf für später behalten oder verwerfen?',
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
