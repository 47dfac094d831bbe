import type { Context } from '../context';
import { requireSupport } from '../guards';
import { type EntitySearch, findEntities } from '../search/findEntities';
import type { Resolvers } from './types';

const PAGE_SIZE = 20;

interface SearchArgs {
  input: EntitySearch;
  /** Where the last answer ended. */
  cursor?: { page: number } | null;
}

export const search: Resolvers = {
  Query: {
    searchWithPagination: (_: unknown, { input, cursor }: SearchArgs, context: Context) => {
      const entities = findEntities(context, input);
      const page = cursor?.page ?? 0;
      const end = (page + 1) * PAGE_SIZE;
      return {
        results: entities.slice(page * PAGE_SIZE, end),
        cursor: { page: page + 1, hasMore: end < entities.length },
      };
    },
  },

  Mutation: {
    /** Searches read the records themselves here, so there is no index to renew. */
    reindexIndividual: (_: unknown, __: object, context: Context) => {
      requireSupport(context);
      return true;
    },
  },
};
