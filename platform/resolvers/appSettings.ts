/*
 * Serves the app's icon, logo and settings, and changes the show/hide settings and the AppSync
 * switch. Changes go straight into the store, and setting one show/hide value returns the whole
 * set, in the same shape as the query.
 */
import type { Context } from '../context';
import type { MutationResolvers } from '../generated/resolvers';
import { FILES_PATH } from '../store/files';
import { appIdOf } from '../store/organisation';
import type { Resolvers } from './types';

const showHideSettings = ({ store }: Context) => ({
  id: appIdOf(store),
  settings: Object.fromEntries(store.showHideSettings),
});

/** Clients pick up the new back end the next time they load the settings document. */
const switchAppSync =
  (isOn: boolean): MutationResolvers['turnOnAppSync'] =>
  (_, __, context) => {
    const { settings } = context.store.organisation;
    // The spread keeps the other GraphQL settings and replaces useAppSync alone. Spreading
    // undefined adds nothing, so this also works before any of them are set.
    settings.graphql_settings = { ...(settings.graphql_settings as object), useAppSync: isOn };
    return true;
  };

export const appSettings: Resolvers = {
  Query: {
    getDefaultAppIcon: (_, __, { store }) => `${store.url}${FILES_PATH}/brand/icon.svg`,
    getDefaultAppLogo: (_, __, { store }) => `${store.url}${FILES_PATH}/brand/logo.svg`,
    getShowHideSettings: (_, __, context) => showHideSettings(context),
    getPenwickSettings: (_, __, { store }) => ({
      id: appIdOf(store),
      settings: store.editorSettings,
    }),
  },
  Mutation: {
    setShowHideSetting: (_, { input }, context) => {
      context.store.showHideSettings.set(input.name, input.value);
      return showHideSettings(context);
    },
    turnOnAppSync: switchAppSync(true),
    turnOffAppSync: switchAppSync(false),
  },
};
