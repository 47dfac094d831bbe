/**
 * Names of the areas of member management, among them groups, blocked senders, suppressed
 * addresses, external sync and the home feed.
 */
export const memberManagement = {
  copy_user_permissions: 'Copy permissions',
  email_suppression_list: 'E-mail suppression list',
  external_sync: 'External sync',
  global_homefeed_settings: 'Home feed',
  group_management: 'Groups',
  inbound_blacklist: 'Blocked senders',
  invite: 'Invite',
  member_details: 'Members',
  member_management: 'Member management',
  room_to_group: 'Rooms and groups',
};
