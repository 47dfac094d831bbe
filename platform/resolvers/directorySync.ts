/*
 * Manages the sign-in servers and the directory syncs that refer to them. Mutations look up their
 * target through `authServerOf`, `changeableAuthServer` or `syncOf`, which treat deleted entries
 * as missing, and check their input before they write. Deleting sets a flag and leaves the entry
 * in the store. Jobs start and stop with the activation of a sync, and connection settings leave
 * through `settingsFor`, which withholds them from everyone but support staff.
 */
import type { Context } from '../context';
import { startJob, stopJob } from '../directory/jobs';
import { badInput, failure, forbidden, found, nameOf } from '../guards';
import type { Store } from '../store';
import type { AuthServer, ConnectionSettings, ExclusionRule } from '../store/directorySync';
import { isSupport } from '../store/members';
import type { Resolvers } from './types';

/**
 * The settings are a single object without data of its own. Its lists are read from the store by
 * the `ExternalSyncSettings` resolvers, so a mutation that returns it shows the state after the
 * change.
 */
const SETTINGS = { id: 1 };

/**
 * Missing settings become an empty object. Arrays need their own test because `typeof` calls them
 * objects too; the keys and values inside are not checked.
 */
export function settingsIn(value: unknown): ConnectionSettings {
  if (value === undefined || value === null) return {};
  if (typeof value === 'object' && !Array.isArray(value)) return value as ConnectionSettings;
  throw failure('The settings must be an object', 'BAD_USER_INPUT');
}

/** Adds our side of a SAML connection, which the identity provider needs to know. */
function identify({ url }: Store, server: AuthServer): void {
  const { id, type, settings } = server;
  // A server that already has a base URL keeps its own values.
  if (type !== 'saml20sp' || settings.baseurl) return;
  const sp = { entityId: `${url}/metadata/${id}/samlsp` };
  // Builds a new object, which leaves the one received as input unchanged.
  server.settings = { ...settings, baseurl: url, sp };
}

function authServerOf({ authServers }: Store, id: number) {
  const server = authServers.get(id);
  // A deleted server is turned into undefined so that it fails in the same way as an unknown id.
  return found(server?.deleted ? undefined : server, 'Authentication server');
}

/**
 * Updating and deleting both go through here, so the lock holds for both.
 */
function changeableAuthServer({ store }: Context, id: number) {
  const server = authServerOf(store, id);
  if (server.locked) throw forbidden('This authentication server is locked');
  return server;
}

export function syncOf({ store }: Context, id: number) {
  const sync = store.directorySyncs.get(id);
  return found(sync?.deleted ? undefined : sync, 'Sync');
}

/** Other administrators can't change them, and needn't know the secrets in them. */
const settingsFor = ({ member }: Context, settings: ConnectionSettings) =>
  isSupport(member) ? settings : null;

function checkExclusionRule({ type, matchType, rule }: ExclusionRule) {
  // An empty rule would exclude everybody.
  if (!type || !matchType || !rule) throw badInput('The rule is incomplete');
  // Other match types accept any text that is not empty.
  if (matchType !== 'Regular Expression') return;
  try {
    // Built only to see whether it throws; the rule is stored as text.
    new RegExp(rule);
  } catch {
    throw failure(`"${rule}" is not a regular expression`, 'BAD_USER_INPUT');
  }
}

export const directorySync: Resolvers = {
  Query: {
    getExternalSyncSettings: () => SETTINGS,

    getSyncConfigs: (_, __, { store }) =>
      store.directorySyncs
        .filter(({ deleted }) => !deleted)
        .map(({ id, name, type, active }) => ({ id, name, type, isActive: active })),
  },

  Mutation: {
    createAuthServer: (_, { input }, { store }) => {
      const { type, settings } = input;
      if (!type) throw badInput('A sign-in server needs a type');
      const server = store.authServers.add({
        type,
        name: nameOf(input.name, 'sign-in server'),
        settings: settingsIn(settings),
        deleted: false,
        locked: false,
      });
      identify(store, server);
      return SETTINGS;
    },

    updateAuthServerSettings: (_, { input }, context) => {
      const server = changeableAuthServer(context, input.authServerId);
      // Both the name and the settings are checked before `Object.assign` writes, so refused input
      // leaves the server as it was.
      const name = nameOf(input.name ?? server.name, 'sign-in server');
      Object.assign(server, { name, settings: settingsIn(input.settings) });
      // The settings were replaced as a whole, so a SAML server whose new settings lack a base URL
      // needs its own side added again.
      identify(context.store, server);
      return server;
    },

    deleteAuthServer: (_, { authServerId }, context) => {
      const server = changeableAuthServer(context, authServerId);
      server.deleted = true;
      return server;
    },

    createExternalSync: (_, { input }, { store }) => {
      const { type, settings, authServerId } = input;
      // A sync starts inactive and without a job. The arguments are worked out before `add` runs,
      // so bad settings or an unknown server store nothing.
      store.directorySyncs.add({
        name: `${type || 'Custom'} sync`,
        type,
        settings: settingsIn(settings),
        authServerId: authServerOf(store, authServerId).id,
        active: false,
        lastActivity: null,
        userAttributes: [],
        userExclusionOptions: [],
        jobStatus: null,
        accounts: new Map(),
        deleted: false,
      });
      return SETTINGS;
    },

    updateExternalSyncSettings: (_, { input }, context) => {
      const sync = syncOf(context, input.syncSettingId);
      const authServerId = input.authServerId ?? null;
      // Only a changed server is looked up, so a sync can still be saved after its current server
      // was deleted. Leaving the server out removes the link.
      if (authServerId !== null && authServerId !== sync.authServerId) {
        authServerOf(context.store, authServerId);
      }
      // This can throw, so it comes before the server id is written.
      sync.settings = settingsIn(input.settings);
      sync.authServerId = authServerId;
      return SETTINGS;
    },

    updateExternalSyncUserAttributes: (_, { input }, context) => {
      const sync = syncOf(context, input.syncSettingId);
      // Whether a mapping is custom is taken from the stored list, not from the input. It stays
      // custom only if both keys match a stored custom mapping, so changing either key makes it an
      // ordinary one.
      const customMappings = sync.userAttributes.filter(({ custom }) => custom);
      sync.userAttributes = input.userAttributes.map((mapping) => ({
        ...mapping,
        custom: customMappings.some(
          ({ profileFormKey, syncKey }) =>
            profileFormKey === mapping.profileFormKey && syncKey === mapping.syncKey,
        ),
      }));
      return SETTINGS;
    },

    updateExternalSyncUserExclusionOptions: (_, { input }, context) => {
      const sync = syncOf(context, input.syncSettingId);
      // Checks the whole list before storing it, so one bad rule keeps the old list intact.
      input.userExclusionOptions.forEach(checkExclusionRule);
      sync.userExclusionOptions = input.userExclusionOptions;
      return SETTINGS;
    },

    setExternalSyncActive: (_, { syncSettingId }, context) => {
      const sync = syncOf(context, syncSettingId);
      sync.active = true;
      // A sync that already has a job status gets no second job when it is activated again.
      if (!sync.jobStatus) startJob(context, sync);
      return sync;
    },

    setExternalSyncInactive: (_, { syncSettingId }, context) => {
      const sync = syncOf(context, syncSettingId);
      sync.active = false;
      stopJob(context, sync);
      return sync;
    },

    // A second deletion fails, because `syncOf` no longer finds the sync.
    deleteExternalSync: (_, { syncSettingId }, context) =>
      Object.assign(syncOf(context, syncSettingId), { deleted: true, active: false }),
  },

  ExternalSyncSettings: {
    // Neither list is filtered by `deleted` here, unlike `getSyncConfigs`.
    authSettings: (_, __, { store }) => store.authServers.all(),
    syncSettings: (_, __, { store }) => store.directorySyncs.all(),
  },

  AuthSetting: {
    typeSpecificProps: ({ settings }, _, context) => settingsFor(context, settings),
    userCount: ({ id, type }, _, { store }) => {
      // Members sign in through the first server of their type.
      const serving = store.authServers.find((server) => server.type === type && !server.deleted);
      // With servers 2 and 5 of one type, 5 shows 0 until 2 is deleted. If no server of the type
      // is left, `serving` is undefined and the count is 0 as well.
      if (serving?.id !== id) return 0;
      return store.members.filter(({ authType, disabled }) => authType === type && !disabled)
        .length;
    },
  },

  SyncSetting: {
    typeSpecificProps: ({ settings }, _, context) => settingsFor(context, settings),
    lastActivityTimestamp: ({ lastActivity }) => lastActivity,
  },
};
