/**
 * Names of the sections for managing members. Blocked senders (inbound_blacklist) and suppressed
 * recipients (email_suppression_list) are separate things, so their wording must stay distinct.
 */
export const memberManagement = {
  copy_user_permissions: 'Berechtigungen kopieren',
  email_suppression_list: 'Gesperrte E-Mail-Adressen',
  external_sync: 'Verzeichnisabgleich',
  global_homefeed_settings: 'Startseite',
  group_management: 'Gruppen',
  inbound_blacklist: 'Blockierte Absender',
  invite: 'Einladen',
  member_details: 'Mitglieder',
  member_management: 'Mitgliederverwaltung',
  room_to_group: 'Räume und Gruppen',
};
