import { Translate } from 'app/_translate';
import type { SettingsField } from '../ConnectionSettings/SettingsFields';
import { AzureInstructions, GoogleKeyFile } from './sourceInstructions';

/** The kinds of directory that can be chosen. Any other kind is typed in as a custom one. */
export const typeOptions = [
  { value: '', label: <Translate id="sync_type_other" /> },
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
  { type: 'text', name: 'username', label: <Translate id="sync_username" /> },
  { type: 'secret', name: 'password', label: <Translate id="password" /> },
];

const brands: SettingsField = {
  type: 'list',
  name: 'brands',
  label: <Translate id="sync_brands" />,
};

/** By kind. A kind without fields is edited as JSON. */
export const syncForms = new Map<string, SyncForm>([
  [
    'ldap',
    {
      lpIgnore: 'true',
      fields: [
        { type: 'text', name: 'ad_host', label: <Translate id="sync_ad_host" /> },
        { type: 'text', name: 'ad_port', label: <Translate id="sync_ad_port" /> },
        {
          type: 'text',
          name: 'base_dn',
          label: <Translate id="sync_base_dn" />,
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
        { type: 'text', name: 'tenantId', label: <Translate id="sync_tenant" /> },
      ],
    },
  ],
  [
    'google',
    {
      fields: [
        { component: GoogleKeyFile },
        { type: 'text', name: 'user_to_impersonate', label: <Translate id="sync_impersonated" /> },
      ],
    },
  ],
  [
    'Okta',
    {
      fields: [
        { type: 'secret', name: 'apiKey', label: <Translate id="sync_api_key" /> },
        { type: 'text', name: 'oktaDomain', label: <Translate id="sync_okta_domain" /> },
      ],
    },
  ],
  [
    'Halvora',
    {
      fields: [
        brands,
        { type: 'text', name: 'roleDatasetId', label: <Translate id="sync_role_data_set" /> },
        {
          type: 'check',
          name: 'syncCorporateStaff',
          label: <Translate id="sync_corporate_staff" />,
        },
      ],
    },
  ],
  [
    'HalvoraCompanyId',
    {
      fields: [
        brands,
        { type: 'list', name: 'HVGCompanyId', label: <Translate id="sync_company" /> },
        { type: 'check', name: 'cacheRequests', label: <Translate id="sync_caches" /> },
      ],
    },
  ],
  [
    'Ceridian',
    {
      lpIgnore: 'true',
      fields: [
        { type: 'text', name: 'companyName', label: <Translate id="sync_company_name" /> },
        { type: 'check', name: 'tribalSync', label: <Translate id="sync_tribal" /> },
        { type: 'text', name: 'expandString', label: <Translate id="sync_expand" /> },
        ...credentials,
      ],
    },
  ],
]);
