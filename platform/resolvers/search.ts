import { findEntities } from '../search/findEntities';
import { shownTo } from '../store/members';
import type { Resolvers } from './types';

const PAGE_SIZE = 20;

export const search: Resolvers = {
  Query: {
    searchWithPagination: (_, { input, cursor }, context) => {
      const entities = findEntities(context, input);
      const page = cursor?.page ?? 0;
      const end = (page + 1) * PAGE_SIZE;
      return {
        results: entities.slice(page * PAGE_SIZE, end),
        cursor: { page: page + 1, hasMore: end < entities.length },
      };
    },

    searchForMemberByEmail: (_, { email }, { store, member }) =>
      store.members.find((user) =>
        shownTo(member, user, user.emails).some(
          ({ address }) => address.toLowerCase() === email.toLowerCase(),
        ),
      ),
  },

  Mutation: {
    /** A no-op: search reads the store directly, so there is no index to rebuild. */
    reindexIndividual: () => true,
  },
};
