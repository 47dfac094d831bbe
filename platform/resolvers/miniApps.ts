/*
 * Manages accounts for mini apps and the apps in them, from checking cloud keys to deploying,
 * stopping and deleting. Operations on a single app first load it through its account, which also
 * checks that the caller may manage that account's apps. They then modify the stored app in place
 * and return it, except for deletion. An app can have a plugin that offers it to groups, so
 * stopping an app, changing its groups or deleting it also has to bring that plugin up to date.
 */
import { secondsNow } from '../clock';
import type { Context } from '../context';
import type { MiniAppByIdInput } from '../generated/resolvers';
import { badInput, forbidden, found } from '../guards';
import { pluginChanged } from '../menu/pluginChanged';
import { CLOUD_KEYS, DOMAINS, deploy, report, STEPS } from '../miniApps/cloud';
import { updateOffer } from '../miniApps/offerApp';
import { pageOf } from '../paging';
import { managesApps } from '../store/miniApps';
import { groupIdsOffered } from '../store/plugins';
import type { Resolvers } from './types';

/**
 * Both ids are needed: the account decides on access, and the app is then searched among that
 * account's apps.
 */
type Target = Pick<MiniAppByIdInput, 'accountId' | 'miniAppId'>;

/** The apps of an account, if the caller may manage them. */
function appsOf({ store, member }: Context, accountId: number) {
  // An unknown account is reported as not found before permissions are considered, because the
  // permission check needs the account itself.
  const account = found(store.miniAppAccounts.get(accountId), 'Account');
  if (!managesApps(member, account)) throw forbidden('Super administrators only');
  return store.miniApps.filter((app) => app.accountId === accountId);
}

/**
 * Searching the account's apps instead of the whole store ties the permission to the app. If app 7
 * belongs to account 1, asking for it with account 2 finds nothing, even for a caller who manages
 * account 2.
 */
const foundApp = (context: Context, { accountId, miniAppId }: Target) =>
  found(
    appsOf(context, accountId).find(({ id }) => id === miniAppId),
    'Mini app',
  );

const isKnown = ({ access, secret }: typeof CLOUD_KEYS) =>
  access === CLOUD_KEYS.access && secret === CLOUD_KEYS.secret;

const DATABASE_PORT = 3306;

export const miniApps: Resolvers = {
  Query: {
    getMiniAppAccounts: (_, { cursor }, { store }) => {
      const page = pageOf(store.miniAppAccounts.all().reverse(), { cursor });
      return { accounts: page.rows, cursor: page.cursor };
    },
    getMiniApps: (_, { input: { accountId, cursor } }, context) => {
      // The list is reversed before it is paged, so a cursor is only meaningful for this reversed
      // order.
      const page = pageOf(appsOf(context, accountId).reverse(), { cursor });
      return { apps: page.rows, cursor: page.cursor };
    },
    getMiniAppById: (_, { input }, context) => foundApp(context, input),
  },

  MiniAppAccount: {
    type: () => 'aws',
    status: () => 'active',
    metadata: ({ domain, permissions }) => ({ domain, permissions }),
  },

  MiniApp: {
    progress: ({ stepsDone }) => ({ completed: stepsDone, total: STEPS.length }),
    // Containers are pending only during a deployment: with 3 desired and 1 running, 2 are
    // pending. When scaling down from 3 to 1, the difference is -2, which is raised to 0.
    tasks: ({ desiredCount, runningCount, lastEvent, status }) => ({
      desiredCount,
      runningCount,
      pendingCount: status === 'Deploying' ? Math.max(0, desiredCount - runningCount) : 0,
      lastEvent,
    }),
    // One leading slash is removed from the endpoint, so '/tools' and 'tools' give the same
    // address, and an empty endpoint is passed on without building one. The image stays null until
    // all steps are done. Database details appear for any app with a database password. A 'php'
    // app without one gets null, and for other types the field is left out entirely.
    metadata: (app, _, { store }) => {
      const account = store.miniAppAccounts.get(app.accountId);
      const image = `${app.accountId}.registry.example/mini-app-${app.id}`;
      return {
        app_url: app.endpoint && `https://${account?.domain}/${app.endpoint.replace(/^\//, '')}`,
        groups: store.groups.pick(app.groupIds).map((group) => ({
          group_id: group.id,
          group_name: group.name,
        })),
        rooms: store.rooms.pick(app.roomIds).map(({ id, name }) => ({ id, name })),
        ecr_image_url: app.stepsDone === STEPS.length ? image : null,
        ...((app.type === 'php' || app.databasePassword) && {
          mysql_database_info: app.databasePassword
            ? {
                database_url: `mini-app-${app.id}.databases.example`,
                database_port: DATABASE_PORT,
                database_name: `mini_app_${app.id}`,
                username: `app_${app.id}`,
                password: app.databasePassword,
              }
            : null,
        }),
      };
    },
    pluginDetails: ({ display }) => [{ custom_config_code: display }],
  },

  Mutation: {
    // Unknown keys are an ordinary answer here, not an error, and the domains are listed only for
    // keys that match.
    verifyAWSAccount: (_, { input }) =>
      isKnown(input) ? { verified: true, domains: DOMAINS } : { verified: false },
    createAWSMiniAppAccount: (_, { input }, { store }) => {
      const { name, domain, manageAccount, manageApps } = input;
      // The keys are compared again, because nothing records that a client has called
      // verifyAWSAccount before.
      if (!isKnown(input)) throw badInput('The cloud refuses these keys');
      if (!name.trim() || !DOMAINS.includes(domain)) {
        throw badInput('An account needs a name and one of its own domains');
      }
      // One reading of the clock serves both timestamps, so a new account has equal creation and
      // update times.
      const createdTimestamp = secondsNow();
      return store.miniAppAccounts.add({
        name,
        domain,
        permissions: { manageAccount, manageApps },
        createdTimestamp,
        updatedTimestamp: createdTimestamp,
      }).id;
    },

    startMiniAppTask: (_, { input }, context) => {
      const app = foundApp(context, input);
      const { taskCount } = input;
      // The first test catches a missing count and 0, the second negative numbers and fractions
      // below 1. Stopping has its own mutation, so 0 is not accepted as a way to stop.
      if (!taskCount || taskCount < 1) {
        throw badInput('At least one container must run');
      }
      if (app.stepsDone < STEPS.length) {
        throw badInput('The app is still being created');
      }
      deploy(app, taskCount);
      return app;
    },
    stopMiniAppTask: (_, { input }, context) => {
      const app = foundApp(context, input);
      // Setting both counts to zero also leaves nothing pending. The offer is updated last, so
      // that it is worked out from the stopped app.
      Object.assign(app, { desiredCount: 0, runningCount: 0 });
      report(app, 'Stopped', 'All containers have stopped');
      updateOffer(context, app);
      return app;
    },
    setMiniAppEndpoint: (_, { input }, context) =>
      Object.assign(foundApp(context, input), { endpoint: input.endpoint.trim() }),
    setMiniAppGroupPermissions: (_, { input }, context) => {
      const app = foundApp(context, input);
      // Only ids of groups that the store returns are kept, and they have to be in place before
      // the offer is updated from the app.
      app.groupIds = context.store.groups.pick(input.groupIds).map(({ id }) => id);
      updateOffer(context, app);
      return app;
    },
    deleteMiniApp: (_, { input }, context) => {
      const app = foundApp(context, input);
      const plugin = context.store.plugins.get(app.pluginId);
      if (plugin) {
        // The groups are read before the plugin is marked as deleted, since they describe who was
        // offered it until now. The plugin stays in the store with a flag, while the app itself is
        // removed.
        const groupIds = groupIdsOffered(plugin);
        pluginChanged(context, Object.assign(plugin, { deleted: true }), groupIds);
      }
      return context.store.miniApps.remove(app.id);
    },
  },
};
