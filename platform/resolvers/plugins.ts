/*
 * Lets administrators manage plugins and gives members the ones offered to them. Input is reduced
 * to validated changes, which are merged into a new or a stored plugin, and the change is then
 * announced. Plugin events go to all subscribers, so hiding content is left to the field
 * resolvers, which decide anew for each reader. Deleting, activating and deactivating are ordinary
 * updates of one flag.
 */
import type { Context } from '../context';
import type { CreatePluginInput } from '../generated/resolvers';
import { failure, found } from '../guards';
import { pluginChanged } from '../menu/pluginChanged';
import { isAdministrator, type Member } from '../store/members';
import { appIdOf } from '../store/organisation';
import {
  type Audience,
  type AudienceEntry,
  groupIdsOffered,
  isOffered,
  newPlugin,
  type Plugin,
} from '../store/plugins';
import { live, type Resolvers } from './types';

/**
 * The type check ensures that each entry is a valid audience, but not that the list is complete. A
 * new audience has to be added here too, or it is refused as unknown.
 */
const AUDIENCES = [
  'all',
  'appAdmin',
  'custom',
  'external',
  'internal',
  'superAdmin',
  'teamAdmin',
] as const satisfies Audience['security'][];

/**
 * Accepts ids as numbers or numeric strings, so 5 and '5' pass while 'abc' becomes NaN and fails.
 * A null entry fails on its type instead of throwing.
 */
const isEntry = (entry: Partial<AudienceEntry> | null) =>
  (entry?.type === 'user' || entry?.type === 'group') && Number.isInteger(Number(entry.id));

/** Every member's plugin query reads these lists, so a malformed one must never be stored. */
function entriesOf(list: AudienceEntry[] | null | undefined): AudienceEntry[] {
  const entries = list ?? [];
  // The declared type isn't enforced on the input. A plain string such as 'jun' has no every(), so
  // the array test must come first.
  if (Array.isArray(entries) && entries.every(isEntry)) return entries;
  throw failure('An audience lists members and groups by type and id', 'BAD_USER_INPUT');
}

/** Only the fields present in the input, so the others stay unchanged. */
function changesOf({ type, label, options, ...input }: CreatePluginInput): Partial<Plugin> {
  const acl = input.acl as Partial<Audience> | null | undefined;
  const security = AUDIENCES.find((one) => one === acl?.security);
  // A missing or null audience leaves the stored one alone, but an object without a known security
  // value is an error.
  if (acl && !security) throw failure('Nobody is meant by this audience', 'BAD_USER_INPUT');
  // Spreading false or undefined adds no key, which is how absent fields stay out. An empty label
  // counts as present and null options become {}. The audience is replaced as a whole, so leaving
  // out one of its lists empties that list.
  return {
    ...(type && { type }),
    ...(typeof label === 'string' && { label }),
    ...(options !== undefined && { options: options ?? {} }),
    ...(security && {
      acl: {
        security,
        includeUserGroupIds: entriesOf(acl?.includeUserGroupIds),
        excludeUserGroupIds: entriesOf(acl?.excludeUserGroupIds),
      },
    }),
  };
}

function update(context: Context, pluginId: number, changes: Partial<Plugin>): Plugin {
  const plugin = found(
    context.store.plugins.find(({ id, deleted }) => id === pluginId && !deleted),
    'Plugin',
  );
  // Must be read before the assignment, which changes the same object. Otherwise groups that are
  // losing the plugin would be missing from the announcement.
  const formerGroupIds = groupIdsOffered(plugin);
  pluginChanged(context, Object.assign(plugin, changes), formerGroupIds);
  return plugin;
}

const mayRead = (plugin: Plugin, member: Member) =>
  isOffered(plugin, member) || isAdministrator(member);

export const plugins: Resolvers = {
  Query: {
    getPlugins: (_, __, { store, member }) =>
      store.plugins.filter((plugin) => isOffered(plugin, member)),
    getAllPlugins: (_, __, { store }) => store.plugins.all(),
  },

  Plugin: {
    appId: (_, __, { store }) => appIdOf(store),
    // Everyone receives plugin events, but only its audience and administrators get what it holds.
    label: (plugin, _, { member }) => (mayRead(plugin, member) ? plugin.label : ''),
    description: (plugin, _, { member }) => (mayRead(plugin, member) ? plugin.description : null),
    typeSpecificProps: (plugin, _, { member }) => (mayRead(plugin, member) ? plugin.options : null),
    // These are the same options as in typeSpecificProps, but for administrators only, even if the
    // plugin is offered to the member.
    options: ({ options }, _, { member }) => (isAdministrator(member) ? options : null),
    acl: ({ acl }, _, { member }) => (isAdministrator(member) ? acl : null),
  },

  Mutation: {
    createPlugin: (_, { input }, context) => {
      if (!input.type) throw failure('A plugin needs a type', 'BAD_USER_INPUT');
      // The empty label comes before the spread, so a label from the input replaces it and a
      // missing one still leaves a string.
      const plugin = context.store.plugins.add(
        newPlugin({ type: input.type, label: '', ...changesOf(input) }),
      );
      pluginChanged(context, plugin);
      return plugin;
    },
    // The changes are worked out before the plugin is looked up, so invalid input is reported even
    // for an unknown id.
    updatePlugin: (_, { input }, context) => update(context, input.pluginId, changesOf(input)),
    deletePlugin: (_, { pluginId }, context) => update(context, pluginId, { deleted: true }),
    setPluginActive: (_, { pluginId }, context) => update(context, pluginId, { active: true }),
    setPluginInactive: (_, { pluginId }, context) => update(context, pluginId, { active: false }),
  },

  Subscription: {
    pluginUpdated: live(() => true),
  },
};
