/*
 * Reads and changes the collections, with one function turning the input of both create and update
 * into complete stored fields. Each mutation changes the store first and then calls `menuChanged`
 * for everybody, as a new audience can add or remove the collection for members it no longer
 * names. The audience is stored as ids and resolved to members and groups only for administrators.
 */
import type { Context } from '../context';
import type { CollectionInput } from '../generated/resolvers';
import { found, nameOf } from '../guards';
import { EVERYBODY, menuChanged } from '../menu/menuChanged';
import { type Collection, collectionHref } from '../store/collections';
import { isAdministrator } from '../store/members';
import { iconFrom } from './svgIcon';
import type { Resolvers } from './types';

/**
 * Fills in each missing setting, so an update replaces the whole config: leaving out
 * `usersAllowed` empties that list. The sets drop repeated ids, so [4, 4] is stored as [4], and a
 * missing list becomes an empty one.
 */
function fieldsFrom({ value, iconUrl, svgIcon, config }: CollectionInput): Omit<Collection, 'id'> {
  return {
    value: nameOf(value, 'collection'),
    iconUrl: iconUrl || null,
    svgIcon: svgIcon ? iconFrom(svgIcon) : null,
    config: {
      showToAll: config?.showToAll ?? false,
      usersAllowed: [...new Set(config?.usersAllowed)],
      usersBlacklist: [...new Set(config?.usersBlacklist)],
      groupsAllowed: [...new Set(config?.groupsAllowed)],
      groupsBlacklist: [...new Set(config?.groupsBlacklist)],
      globalHideFolders: config?.globalHideFolders ?? false,
      items: (config?.items ?? []).map((item) => ({
        ...item,
        hideFolders: item.hideFolders ?? null,
      })),
    },
  };
}

/**
 * Others get an empty list instead of an error, so their query for the rest of the collection
 * still succeeds.
 */
const usersFor = ({ store, member }: Context, ids: number[]) =>
  isAdministrator(member) ? store.members.pick(ids) : [];

const groupsFor = ({ store, member }: Context, ids: number[]) =>
  isAdministrator(member) ? store.groups.pick(ids) : [];

export const collections: Resolvers = {
  Query: {
    getCollections: (_, __, { store }) => store.collections.all(),
    getCollectionFromId: (_, { id }, { store }) => store.collections.get(id),
    getCollectionFromLegacyKey: (_, { key }, { store }) =>
      store.collections.find(({ legacyKey }) => legacyKey === key),
  },

  Mutation: {
    createCollection: (_, { input }, context) => {
      const { id } = context.store.collections.add(fieldsFrom(input));
      menuChanged(context, [EVERYBODY]);
      return id;
    },
    updateCollection: (_, { input }, context) => {
      const collection = found(context.store.collections.get(input.id ?? 0), 'Collection');
      // Assigning into the stored object keeps what `fieldsFrom` does not return, such as the id
      // and the legacy key.
      Object.assign(collection, fieldsFrom(input));
      menuChanged(context, [EVERYBODY]);
      return true;
    },
    deleteCollection: (_, { collectionId }, context) => {
      // The lookup makes deleting an unknown collection fail before the menu is announced as
      // changed.
      const { id } = found(context.store.collections.get(collectionId), 'Collection');
      context.store.collections.remove(id);
      menuChanged(context, [EVERYBODY]);
      return true;
    },
  },

  Collection: { href: collectionHref },
  CollectionConfig: {
    usersAllowed: (config, _, context) => usersFor(context, config.usersAllowed),
    usersBlacklist: (config, _, context) => usersFor(context, config.usersBlacklist),
    groupsAllowed: (config, _, context) => groupsFor(context, config.groupsAllowed),
    groupsBlacklist: (config, _, context) => groupsFor(context, config.groupsBlacklist),
  },
  CollectionUser: { type: () => 'user' },
  CollectionGroup: { type: () => 'group' },
  CollectionItem: { id: ({ itemId }) => itemId },
};
