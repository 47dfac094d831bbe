import type { Context } from '../context';
import { failure, found, requireAdministrator } from '../guards';
import { isAdministrator } from '../store/members';
import { appIdOf } from '../store/organisation';
import { type Audience, isOffered, newPlugin, type Plugin } from '../store/plugins';
import { live, type Resolvers } from './types';

interface PluginInput {
  type?: string | null;
  label?: string | null;
  options?: unknown;
  acl?: Partial<Audience> | null;
}

interface PluginArgs {
  pluginId: number;
}

const AUDIENCES = [
  'all',
  'appAdmin',
  'custom',
  'external',
  'internal',
  'superAdmin',
  'teamAdmin',
] as const satisfies Audience['security'][];

/** Only the fields present in the input, so the others stay unchanged. */
function changesOf({ type, label, options, acl }: PluginInput): Partial<Plugin> {
  const security = AUDIENCES.find((one) => one === acl?.security);
  if (acl && !security) throw failure('Nobody is meant by this audience', 'BAD_USER_INPUT');
  return {
    ...(type && { type }),
    ...(typeof label === 'string' && { label }),
    ...(options !== undefined && { options: options ?? {} }),
    ...(security && {
      acl: { includeUserGroupIds: [], excludeUserGroupIds: [], ...acl, security },
    }),
  };
}

/** Updates a plugin and notifies all clients, since their menus may change. */
function update(context: Context, { pluginId }: PluginArgs, changes: Partial<Plugin>): Plugin {
  requireAdministrator(context);
  const plugin = found(context.store.plugins.get(pluginId), 'Plugin');
  context.publish('pluginUpdated', Object.assign(plugin, changes));
  return plugin;
}

export const plugins: Resolvers = {
  Query: {
    getPlugins: (_: unknown, __: object, { store, member }: Context) =>
      store.plugins.filter((plugin) => isOffered(plugin, member)),
    getAllPlugins: (_: unknown, __: object, context: Context) => {
      requireAdministrator(context);
      return context.store.plugins.all();
    },
  },

  Plugin: {
    appId: (_: Plugin, __: object, { store }: Context) => appIdOf(store),
    // Everyone receives plugin events, but only its audience and administrators get the settings.
    typeSpecificProps: (plugin: Plugin, _: object, { member }: Context) =>
      isOffered(plugin, member) || isAdministrator(member) ? plugin.options : null,
    options: ({ options }: Plugin, _: object, { member }: Context) =>
      isAdministrator(member) ? options : null,
  },

  Mutation: {
    createPlugin: (_: unknown, { input }: { input: PluginInput }, context: Context) => {
      requireAdministrator(context);
      const plugin = context.store.plugins.add(
        newPlugin({ type: '', label: '', ...changesOf(input) }),
      );
      context.publish('pluginUpdated', plugin);
      return plugin;
    },
    updatePlugin: (_: unknown, { input }: { input: PluginInput & PluginArgs }, context: Context) =>
      update(context, input, changesOf(input)),
    deletePlugin: (_: unknown, args: PluginArgs, context: Context) =>
      update(context, args, { deleted: true }),
    setPluginActive: (_: unknown, args: PluginArgs, context: Context) =>
      update(context, args, { active: true }),
    setPluginInactive: (_: unknown, args: PluginArgs, context: Context) =>
      update(context, args, { active: false }),
  },

  Subscription: {
    pluginUpdated: live<Plugin, object>(() => true),
  },
};
