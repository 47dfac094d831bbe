/** The chat's header, messages, composer and dialogs. */
export const chatScreen = {
  chat_name: 'Chat name',
  click_to_download: 'Click to download',
  click_to_view_new_tab: 'Click to view in a new tab',
  confirm_chat_room_delete: 'Delete this chat and all its messages? This can’t be undone.',
  delete_chat: 'Delete chat',
  delete_chat_message_warning: 'Delete this message for everyone? This can’t be undone.',
  delete_message: 'Delete message',
  edit_chat_name: 'Rename chat',
  edit_message: 'Edit message',
  is_typing: 'is typing…',
  leave_chat: 'Leave chat',
  loop_leave_details: 'Do you want to leave “%{name}”?',
  update_message: 'Update message',
};
