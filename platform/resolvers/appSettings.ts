import type { Context } from '../context';
import { requireSuperAdministrator, requireSupport } from '../guards';
import { appIdOf } from '../store/organisation';
import type { Resolvers } from './types';

const showHideSettings = ({ store }: Context) => ({
  id: appIdOf(store),
  settings: Object.fromEntries(store.showHideSettings),
});

/** Clients pick up the new back end the next time they load the settings document. */
const switchAppSync = (isOn: boolean) => (_: unknown, __: object, context: Context) => {
  requireSupport(context);
  const { settings } = context.store.organisation;
  settings.graphql_settings = { ...(settings.graphql_settings as object), useAppSync: isOn };
  return true;
};

export const appSettings: Resolvers = {
  Query: {
    getShowHideSettings: (_: unknown, __: object, context: Context) => showHideSettings(context),
    // No custom options, so the editor uses its defaults.
    getPenwickSettings: (_: unknown, __: object, { store }: Context) => ({
      id: appIdOf(store),
      settings: {},
    }),
  },
  Mutation: {
    setShowHideSetting: (
      _: unknown,
      { input }: { input: { name: string; value: unknown } },
      context: Context,
    ) => {
      requireSuperAdministrator(context);
      context.store.showHideSettings.set(input.name, input.value);
      return showHideSettings(context);
    },
    turnOnAppSync: switchAppSync(true),
    turnOffAppSync: switchAppSync(false),
  },
};
