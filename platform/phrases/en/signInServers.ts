/**
 * Labels for connecting an identity provider with this service provider: entity IDs, sign-on and
 * logout URLs, and the certificate. The sync warning ends in a question, so it belongs before the
 * switch, not after it.
 */
export const signInServers = {
  enable_sync_warning_message:
    'The next run of this sync can add, change and remove members. Do you want to switch it on?',
  entity_id: 'Entity ID',
  generate_entityid: 'Generate entity ID',
  idp_parsed_metadata: 'Identity provider',
  lowercase_url_encoding: 'Lowercase URL encoding',
  single_logout_service_url: 'Single logout URL',
  single_signon_service_url: 'Single sign-on URL',
  sp_entity_id_container_label: 'Service provider entity ID',
  x_cert: 'X.509 certificate',
};
