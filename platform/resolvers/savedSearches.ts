import type { Context } from '../context';
import { found, nameOf } from '../guards';
import { describeSearch, savedSearchFor } from '../search/savedSearches';
import type { Resolvers } from './types';

const ownSearch = ({ store, member }: Context, id?: number | null) =>
  store.savedSearches.find((search) => search.id === id && search.memberId === member.id);

export const savedSearches: Resolvers = {
  Query: {
    getSavedSearch: (_, { input: { id, searchValue } }, context) =>
      id
        ? ownSearch(context, id)
        : savedSearchFor(context.store, context.member, searchValue ?? ''),
    getSavedSearches: (_, __, { store, member }) =>
      store.savedSearches.filter(
        ({ memberId, subscribed }) => memberId === member.id && subscribed,
      ),
  },

  Mutation: {
    subscribeToSearch: (_, { input }, { store, member }) => {
      const { searchValue } = input;
      const name = nameOf(input.name, 'saved search');
      const search = savedSearchFor(store, member, searchValue ?? '');
      return Object.assign(search, { name, subscribed: true });
    },
    unsubscribeFromSearch: (_, { input }, context) =>
      Object.assign(found(ownSearch(context, input.id), 'Saved search'), { subscribed: false }),
  },

  SavedSearch: {
    searchValue: ({ params }) => params,
    typeSpecificProps: (search, _, { store, member }) => describeSearch(store, member, search),
  },
};
