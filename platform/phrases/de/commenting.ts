export const commenting = {
  comment_publish_error:
    'Dein Kommentar konnte nicht veröffentlicht werden. Bitte versuche es erneut.',
  delete_comment: 'Kommentar löschen',
  discard_comment_draft: 'Entwurf verwerfen?',
  discard_comment_draft_message:
    'Du hast einen Kommentar begonnen und noch nicht veröffentlicht. Er geht verloren, wenn du fortfährst.',
  discard_comment_updates: 'Änderungen verwerfen',
  discard_comment_updates_message:
    'Deine Änderungen am Kommentar gehen verloren, wenn du fortfährst.',
  discard_updates: 'Änderungen verwerfen',
  draft_discarded: 'Entwurf verworfen',
  edit_comment: 'Kommentar bearbeiten',
  notify_loop: 'Raum benachrichtigen',
  post_comment: 'Kommentieren',
  post_reply: 'Antworten',
  posting_comment: 'Kommentar wird veröffentlicht',
  report_comment: 'Kommentar melden',
  type_your_comment: 'Kommentar schreiben',
  type_your_reply: 'Antwort schreiben',
  update_comment: 'Kommentar aktualisieren',
  updating_comment: 'Kommentar wird aktualisiert',
};
