import type { Context } from '../context';
import { failure } from '../guards';
import type { Resolvers } from './types';

export const search: Resolvers = {
  Mutation: {
    /** Searches read the records themselves here, so there is no index to renew. */
    reindexIndividual: (_: unknown, __: object, { member }: Context) => {
      if (member.alias.toLowerCase() !== 'appsupport') {
        throw failure('Support staff only', 'FORBIDDEN');
      }
      return true;
    },
  },
};
