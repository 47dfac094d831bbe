/**
 * Syncing members with a directory. One option covers members gone from the directory, the other
 * those whose sync was deleted.
 */
export const directorySync = {
  checking_sync_status: 'Checking the sync…',
  manual_run: 'Run now',
  match_type: 'Match',
  rule: 'Rule',
  skip_delete_local_users_remote: 'Keep members who are no longer in the directory',
  skip_delete_orphaned_local_users: 'Keep members whose sync was deleted',
  sync_status: 'Sync status',
  user_attribute_to_match: 'Profile field',
};
