/** The profile's home feed, notification, subscription and mobile tabs. */
export const memberSettings = {
  set_as_default_homefeed_view: 'Open the home screen with this view',
  room_homefeed_setting_warning: 'Members choose their own home feed rooms',
  loading_homefeed_room_settings: 'Loading your rooms',
  display_posts_in_homefeed_from_rooms: 'Show posts from these rooms',
  find_rooms_in_list: 'Find a room',
  update_personal_homefeed_apps: 'Arrange your apps',
  updated_personal_homefeed_apps: 'Your apps have been saved.',
  notification_settings: 'Notification settings',
  select_how_you_want_to_get_notified: 'Choose how you want to be notified',
  push: 'Push',
  notification_set_all_email: 'E-mail notifications',
  notification_set_all_push: 'Push notifications',
  are_you_sure: 'Are you sure?',
  turn_off: 'Turn off',
  manage_subscriptions: 'Manage subscriptions',
  turn_off_email_notification_msg:
    '%{app_name} will send no more %{setting_type} notifications, not even for mentions.',
  click_manage_subscriptions:
    'To get fewer %{setting_type} notifications instead, choose “Manage subscriptions”.',
  in_chat_label: 'Notify me of chat messages',
  sub_settings_header: 'Subscriptions',
  subscription_settings_blurb:
    'Follow searches, rooms, folders and members to be notified of their new posts. Everything you follow is listed here.',
  sub_settings_saved_header: 'Saved searches',
  rooms_and_folder_subscriptions: 'Rooms and folders',
  profile_member_subs: 'Members',
  unsubscribe: 'Unsubscribe',
  unsubscribe_from_name: 'Stop following “%{name}”?',
  mobile_settings: 'Mobile settings',
};
