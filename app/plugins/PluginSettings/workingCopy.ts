import type { PluginSettings } from 'app/vantor/hooks/plugins/mutations/PluginSettings';
import type { PluginACL } from 'app/vantor/hooks/plugins/query/PluginACL';
import type { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';

export interface WorkingCopy {
  /** An object for most types, a list for some. */
  options: unknown;
  acl: PluginACL;
  label: string;
}

export type Saved = { [Key in keyof WorkingCopy]?: WorkingCopy[Key] | null };

export const DEFAULT_ACL: PluginACL = {
  security: 'all',
  includeUserGroupIds: [],
  excludeUserGroupIds: [],
};

const differs = (a: unknown, b: unknown) => JSON.stringify(a) !== JSON.stringify(b);

/** A missing rule or label counts as changed, so a new plugin can be created untouched. */
export function changesOf(saved: Saved, working: WorkingCopy) {
  const hasACLChanged = differs(saved.acl, working.acl);
  const hasChanged =
    hasACLChanged || saved.label !== working.label || differs(saved.options, working.options);
  return { hasChanged, hasACLChanged };
}

/** Sets one key and keeps the others in their order. Without a name, replaces the options. */
export function withOption(options: unknown, { name, value }: { name?: string; value: unknown }) {
  if (name === undefined) return value;
  return { ...(typeof options === 'object' ? options : {}), [name]: value };
}

/** The mutation's input. An update drops the lists of a rule that doesn't use them. */
export function requestOf(
  {
    options,
    label,
    acl,
    type,
    hasACLChanged,
  }: WorkingCopy & { type?: PluginType; hasACLChanged: boolean },
  mode: 'create' | 'update',
): PluginSettings {
  const keepsLists = mode === 'create' || acl.security === 'custom';
  return {
    options,
    label,
    ...(type && { type }),
    ...(hasACLChanged && { acl: keepsLists ? acl : { ...DEFAULT_ACL, security: acl.security } }),
  };
}
