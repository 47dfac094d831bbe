export const chatScreen = {
  chat_name: 'Name des Chats',
  click_to_download: 'Zum Herunterladen klicken',
  click_to_view_new_tab: 'Klicken, um die Datei in einem neuen Tab anzusehen',
  confirm_chat_room_delete:
    'Diesen Chat mit allen Nachrichten löschen? Das lässt sich nicht rückgängig machen.',
  delete_chat: 'Chat löschen',
  delete_chat_message_warning:
    'Diese Nachricht für alle löschen? Das lässt sich nicht rückgängig machen.',
  delete_message: 'Nachricht löschen',
  edit_chat_name: 'Chat umbenennen',
  edit_message: 'Nachricht bearbeiten',
  is_typing: 'schreibt …',
  leave_chat: 'Chat verlassen',
  loop_leave_details: 'Möchtest du „%{name}“ verlassen?',
  update_message: 'Nachricht aktualisieren',
};
