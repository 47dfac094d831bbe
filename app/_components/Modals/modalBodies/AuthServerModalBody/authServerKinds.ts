import type { SettingsField } from '../ConnectionSettings/SettingsFields';
import { ClientSecretFile } from './ClientSecretFile';
import { RemoteHashing } from './RemoteHashing';

/** The kinds of server that can be created. */
export const typeOptions = [
  { value: '', label: 'Select type' },
  { value: 'saml20sp', label: 'SAML - (Azure, onelogin, OKTA etc.)' },
  { value: 'googleoauth2', label: 'Google OAUTH2' },
  { value: 'ldap', label: 'LDAP' },
  { value: 'local', label: 'Local Authentication' },
];

/** The forms that are plain tables of fields. */
export const authServerFields = new Map<string, SettingsField[]>([
  ['local', []],
  ['googleoauth2', [{ component: ClientSecretFile }]],
  [
    'ldap',
    [
      { type: 'text', name: 'ldap_host', label: 'LDAP Host' },
      { type: 'text', name: 'ldap_port', label: 'LDAP Port' },
      { type: 'text', name: 'dn_user', label: 'DN user' },
      { type: 'secret', name: 'dn_password', label: 'DN password' },
      {
        type: 'list',
        name: 'search_domain_base',
        label: 'Search domain base',
        placeholder: 'to add search domain base start typing...',
      },
      {
        type: 'list',
        name: 'search_filter',
        label: 'Search filter',
        placeholder: 'to add search filter start typing...',
      },
    ],
  ],
  [
    'remote',
    [
      { component: RemoteHashing },
      { type: 'text', name: 'remote_server', label: 'Remote server' },
      { type: 'secret', name: 'shared_secret', label: 'Shared secret' },
    ],
  ],
]);
