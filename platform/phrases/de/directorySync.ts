/**
 * Matching members against a directory. Both skip_delete texts are worded as "keep", so a ticked
 * option means that members stay.
 */
export const directorySync = {
  checking_sync_status: 'Der Abgleich wird geprüft …',
  manual_run: 'Jetzt ausführen',
  match_type: 'Vergleich',
  rule: 'Regel',
  skip_delete_local_users_remote: 'Mitglieder behalten, die nicht mehr im Verzeichnis stehen',
  skip_delete_orphaned_local_users: 'Mitglieder behalten, deren Abgleich gelöscht wurde',
  sync_status: 'Status des Abgleichs',
  user_attribute_to_match: 'Profilfeld',
};
