import type { Context } from '../context';
import { requireSuperAdministrator, requireSupport } from '../guards';
import { appIdOf } from '../store/organisation';
import type { Resolvers } from './types';

const showHideSettings = ({ store }: Context) => ({
  id: appIdOf(store),
  settings: Object.fromEntries(store.showHideSettings),
});

/** The settings document tells clients which back end to use from its next load on. */
const switchAppSync = (isOn: boolean) => (_: unknown, __: object, context: Context) => {
  requireSupport(context);
  const { settings } = context.store.organisation;
  settings.graphql_settings = { ...(settings.graphql_settings as object), useAppSync: isOn };
  return true;
};

export const appSettings: Resolvers = {
  Query: {
    getShowHideSettings: (_: unknown, __: object, context: Context) => showHideSettings(context),
    // Without options of its own the organisation has the editor as it comes.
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
