import { Translate } from 'app/_translate';
import type { SettingsField } from '../ConnectionSettings/SettingsFields';
import { ClientSecretFile } from './ClientSecretFile';
import { RemoteHashing } from './RemoteHashing';

/** The kinds of server that can be created. */
export const typeOptions = [
  { value: '', label: <Translate id="select_type" /> },
  { value: 'saml20sp', label: 'SAML - (Azure, onelogin, OKTA etc.)' },
  { value: 'googleoauth2', label: 'Google OAUTH2' },
  { value: 'ldap', label: 'LDAP' },
  { value: 'local', label: <Translate id="auth_server_local" /> },
];

/** The forms that are plain tables of fields. */
export const authServerFields = new Map<string, SettingsField[]>([
  ['local', []],
  ['googleoauth2', [{ component: ClientSecretFile }]],
  [
    'ldap',
    [
      { type: 'text', name: 'ldap_host', label: <Translate id="ldap_host" /> },
      { type: 'text', name: 'ldap_port', label: <Translate id="ldap_port" /> },
      { type: 'text', name: 'dn_user', label: <Translate id="ldap_user" /> },
      { type: 'secret', name: 'dn_password', label: <Translate id="ldap_password" /> },
      {
        type: 'list',
        name: 'search_domain_base',
        label: <Translate id="ldap_search_base" />,
        placeholderId: 'ldap_search_base_hint',
      },
      {
        type: 'list',
        name: 'search_filter',
        label: <Translate id="ldap_search_filter" />,
        placeholderId: 'ldap_search_filter_hint',
      },
    ],
  ],
  [
    'remote',
    [
      { component: RemoteHashing },
      { type: 'text', name: 'remote_server', label: <Translate id="remote_server" /> },
      { type: 'secret', name: 'shared_secret', label: <Translate id="shared_secret" /> },
    ],
  ],
]);
