import type { Store } from '.';
import type { Member } from './members';

/** A member or a group, as pickers store them. */
export interface AudienceEntry {
  type: 'group' | 'user';
  id: number;
}

/** Who can use a plugin. The lists only apply to "custom". */
export interface Audience {
  security: 'all' | 'appAdmin' | 'custom' | 'external' | 'internal' | 'superAdmin' | 'teamAdmin';
  includeUserGroupIds: AudienceEntry[];
  excludeUserGroupIds: AudienceEntry[];
}

export interface Plugin {
  id: number;
  label: string;
  description: string;
  /** The kind, such as "MenuLink". */
  type: string;
  /** A record for most kinds, a list for some. */
  options: unknown;
  isLegacy: boolean;
  active: boolean;
  acl: Audience;
  deleted: boolean;
}

const everybody: Audience = {
  security: 'all',
  includeUserGroupIds: [],
  excludeUserGroupIds: [],
};

export type NewPlugin = Pick<Plugin, 'type' | 'label'> & Partial<Plugin>;

/** A new plugin, with defaults for omitted fields. */
export const newPlugin = (plugin: NewPlugin): Omit<Plugin, 'id'> => ({
  description: '',
  options: {},
  isLegacy: false,
  active: true,
  acl: everybody,
  deleted: false,
  ...plugin,
});

/** Each administrator level includes those below it. */
const LEVELS: Member['adminLevel'][] = ['none', 'team', 'app', 'super'];
const atLeast =
  (level: Member['adminLevel']) =>
  ({ adminLevel }: Member) =>
    LEVELS.indexOf(adminLevel) >= LEVELS.indexOf(level);

/** Ids may be strings, since they come from picker records. */
const includesMember = (list: AudienceEntry[], { id, groupIds }: Member) =>
  list.some((one) =>
    one.type === 'user' ? Number(one.id) === id : groupIds.includes(Number(one.id)),
  );

const includesGroup = (list: AudienceEntry[], groupId: number) =>
  list.some(({ type, id }) => type === 'group' && Number(id) === groupId);

/** The plugins whose audience depends on this group. */
export const pluginsNaming = ({ plugins }: Store, groupId: number) =>
  plugins.filter(
    ({ deleted, acl: { security, includeUserGroupIds, excludeUserGroupIds } }) =>
      !deleted &&
      security === 'custom' &&
      includesGroup([...includeUserGroupIds, ...excludeUserGroupIds], groupId),
  );

/** The groups that give their members this plugin. */
export const groupIdsOffered = ({ deleted, acl }: Plugin) =>
  deleted || acl.security !== 'custom'
    ? []
    : acl.includeUserGroupIds.filter(({ type }) => type === 'group').map(({ id }) => Number(id));

/** The plugins that members get through this group. */
export const pluginsOfGroup = ({ plugins }: Store, groupId: number) =>
  plugins.filter((plugin) => groupIdsOffered(plugin).includes(groupId));

const ADMITS: Record<Audience['security'], (member: Member, audience: Audience) => boolean> = {
  all: () => true,
  superAdmin: atLeast('super'),
  appAdmin: atLeast('app'),
  teamAdmin: atLeast('team'),
  internal: ({ external }) => !external,
  external: ({ external }) => external,
  custom: (member, { includeUserGroupIds, excludeUserGroupIds }) =>
    includesMember(includeUserGroupIds, member) && !includesMember(excludeUserGroupIds, member),
};

/** The first plugin of a type that is enabled for this member. */
export const offeredPlugin = ({ plugins }: Store, type: string, member: Member) =>
  plugins.all().find((plugin) => plugin.type === type && isOffered(plugin, member));

/** Whether the plugin is enabled for this member. */
export const isOffered = ({ active, deleted, acl }: Plugin, member: Member) =>
  active && !deleted && ADMITS[acl.security](member, acl);
