import type { Member } from './members';

/** A member or a group, as pickers store them. */
export interface Chosen {
  type: 'group' | 'user';
  id: number;
}

/** Whom a plugin is for. The lists count for "custom" only. */
export interface Audience {
  security: 'all' | 'appAdmin' | 'custom' | 'external' | 'internal' | 'superAdmin' | 'teamAdmin';
  includeUserGroupIds: Chosen[];
  excludeUserGroupIds: Chosen[];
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
  /** How often its link was opened. */
  views: number;
}

const everybody: Audience = {
  security: 'all',
  includeUserGroupIds: [],
  excludeUserGroupIds: [],
};

export type NewPlugin = Pick<Plugin, 'type' | 'label'> & Partial<Plugin>;

/** A new plugin; all that is not told is as an administrator finds it at first. */
export const newPlugin = (plugin: NewPlugin): Omit<Plugin, 'id'> => ({
  description: '',
  options: {},
  isLegacy: false,
  active: true,
  acl: everybody,
  deleted: false,
  views: 0,
  ...plugin,
});

/** Each administrator level includes those below it. */
const LEVELS: Member['adminLevel'][] = ['none', 'team', 'app', 'super'];
const atLeast =
  (level: Member['adminLevel']) =>
  ({ adminLevel }: Member) =>
    LEVELS.indexOf(adminLevel) >= LEVELS.indexOf(level);

/** Ids may be text: they come from picker records. */
const holds = (list: Chosen[], { id, groupIds }: Member) =>
  list.some((one) =>
    one.type === 'user' ? Number(one.id) === id : groupIds.includes(Number(one.id)),
  );

const ADMITS: Record<Audience['security'], (member: Member, audience: Audience) => boolean> = {
  all: () => true,
  superAdmin: atLeast('super'),
  appAdmin: atLeast('app'),
  teamAdmin: atLeast('team'),
  internal: ({ external }) => !external,
  external: ({ external }) => external,
  custom: (member, { includeUserGroupIds, excludeUserGroupIds }) =>
    holds(includeUserGroupIds, member) && !holds(excludeUserGroupIds, member),
};

/** Whether a member gets to see what the plugin does. */
export const isOffered = ({ active, deleted, acl }: Plugin, member: Member) =>
  active && !deleted && ADMITS[acl.security](member, acl);
