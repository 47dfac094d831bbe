import type { PhraseId } from 'app/_translate';

export const ACLOptions = [
  { value: 'all', labelId: 'acl_all' },
  { value: 'superAdmin', labelId: 'acl_super_admin' },
  { value: 'appAdmin', labelId: 'acl_app_admin' },
  { value: 'teamAdmin', labelId: 'acl_team_admin' },
  { value: 'internal', labelId: 'acl_internal' },
  { value: 'external', labelId: 'acl_external' },
  { value: 'custom', labelId: 'acl_custom' },
] as const;

export const ACLOptionsMap: Partial<Record<string, PhraseId>> = Object.fromEntries(
  ACLOptions.map(({ value, labelId }) => [value, labelId]),
);
