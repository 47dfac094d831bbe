/**
 * Settings for signing in through an identity provider and for its sync. The warning belongs
 * before the sync is switched on, since the next run may create, change and remove members.
 */
export const signInServers = {
  enable_sync_warning_message:
    'Beim nächsten Lauf kann dieser Abgleich Mitglieder anlegen, ändern und entfernen. Möchtest du ihn einschalten?',
  entity_id: 'Entitäts-ID',
  generate_entityid: 'Entitäts-ID erzeugen',
  idp_parsed_metadata: 'Identitätsanbieter',
  lowercase_url_encoding: 'URL-Kodierung in Kleinbuchstaben',
  single_logout_service_url: 'URL für die zentrale Abmeldung',
  single_signon_service_url: 'URL für die zentrale Anmeldung',
  sp_entity_id_container_label: 'Entitäts-ID des Dienstanbieters',
  x_cert: 'X.509-Zertifikat',
};
