import type { ACLSecurity } from 'app/vantor/gql/generated/operations';

/** A member or a group. */
export interface ACLEntry {
  type: 'group' | 'user';
  id: number;
}

/** Who gets a plugin. The server evaluates it; the lists only apply to "custom". */
export interface PluginACL {
  security: ACLSecurity;
  includeUserGroupIds: ACLEntry[];
  excludeUserGroupIds: ACLEntry[];
}

interface StoredACL {
  security: ACLSecurity;
  includeUserGroupIds?: unknown;
  excludeUserGroupIds?: unknown;
}

interface StoredEntry extends ACLEntry {
  /** Older clients stored whole picker results, whose own id is "user-12". */
  typeSpecificProps?: Pick<ACLEntry, 'id'> | null;
}

const entriesOf = (list: unknown): ACLEntry[] =>
  (Array.isArray(list) ? (list as (StoredEntry | null)[]) : []).flatMap((entry) =>
    entry ? { id: entry.typeSpecificProps?.id ?? entry.id, type: entry.type } : [],
  );

/** A stored rule in the form that mutations send. */
export const parseACL = (acl: StoredACL): PluginACL => ({
  security: acl.security,
  includeUserGroupIds: entriesOf(acl.includeUserGroupIds),
  excludeUserGroupIds: entriesOf(acl.excludeUserGroupIds),
});
