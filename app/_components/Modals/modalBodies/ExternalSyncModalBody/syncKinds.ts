import type { SettingsField } from '../ConnectionSettings/SettingsFields';
import { AzureInstructions, GoogleKeyFile } from './sourceInstructions';

/** The kinds of directory that can be chosen. Any other kind is typed in as a custom one. */
export const typeOptions = [
  { value: '', label: 'Other (Custom)' },
  { value: 'ldap', label: 'LDAP' },
  { value: 'Azure', label: 'Azure' },
  { value: 'google', label: 'Google' },
  { value: 'Okta', label: 'Okta' },
  { value: 'Halvora', label: 'Halvora Zelvo' },
  { value: 'HalvoraCompanyId', label: 'Halvora Company' },
  { value: 'Ceridian', label: 'Ceridian' },
];

interface SyncForm {
  fields: SettingsField[];
  /** Keeps password managers from filling in the administrator's own password. */
  lpIgnore?: 'true';
}

const credentials: SettingsField[] = [
  { type: 'text', name: 'username', label: 'Username' },
  { type: 'secret', name: 'password', label: 'Password' },
];

const brands: SettingsField = { type: 'list', name: 'brands', label: 'Brands' };

/** By kind. A kind without fields is edited as JSON. */
export const syncForms = new Map<string, SyncForm>([
  [
    'ldap',
    {
      lpIgnore: 'true',
      fields: [
        { type: 'text', name: 'ad_host', label: 'AD Host' },
        { type: 'text', name: 'ad_port', label: 'AD Port' },
        {
          type: 'text',
          name: 'base_dn',
          label: 'Base DN (point from where a server will search for users)',
        },
        ...credentials,
      ],
    },
  ],
  [
    'Azure',
    {
      lpIgnore: 'true',
      fields: [
        { component: AzureInstructions },
        { type: 'text', name: 'tenantId', label: 'Tenant ID' },
      ],
    },
  ],
  [
    'google',
    {
      fields: [
        { component: GoogleKeyFile },
        { type: 'text', name: 'user_to_impersonate', label: 'User to impersonate' },
      ],
    },
  ],
  [
    'Okta',
    {
      fields: [
        { type: 'secret', name: 'apiKey', label: 'API Key' },
        { type: 'text', name: 'oktaDomain', label: 'Okta domain' },
      ],
    },
  ],
  [
    'Halvora',
    {
      fields: [
        brands,
        { type: 'text', name: 'roleDatasetId', label: 'Role Dataset ID' },
        { type: 'check', name: 'syncCorporateStaff', label: 'Sync corporate staff' },
      ],
    },
  ],
  [
    'HalvoraCompanyId',
    {
      fields: [
        brands,
        { type: 'list', name: 'HVGCompanyId', label: 'HVG Company ID' },
        { type: 'check', name: 'cacheRequests', label: 'Cache requests' },
      ],
    },
  ],
  [
    'Ceridian',
    {
      lpIgnore: 'true',
      fields: [
        { type: 'text', name: 'companyName', label: 'Company Name' },
        { type: 'check', name: 'tribalSync', label: 'Tribal Sync' },
        { type: 'text', name: 'expandString', label: 'Expand string' },
        ...credentials,
      ],
    },
  ],
]);
