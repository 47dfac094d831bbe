/**
 * Texts for a member's rooms and groups, for copying permissions from one member to another, and
 * for hiding or locking rooms in home feeds, where a lock takes the choice away from members.
 */
export const memberRights = {
  copy_permissions: 'Copy permissions',
  copy_permissions_header: 'What will be copied',
  hide: 'Hide',
  homefeed_dashboard_blurb:
    'A hidden room stays out of home feeds unless a member adds it. If it is locked, members cannot change that.',
  loading_user_rooms: 'Loading rooms',
  lock: 'Lock',
  make_owner: 'Make owner',
  room_membership: 'Rooms',
  search_rooms_placeholder: 'Find a room',
  select_user_to_copy_permissions_from: 'Copy the permissions of',
  select_user_to_copy_permissions_to: 'Give them to',
  user_groups: 'Groups',
};
