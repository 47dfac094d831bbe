import { found } from '../guards';
import type { Resolvers } from './types';

export const groups: Resolvers = {
  Query: {
    getGroup: (_, { id }, { store }) => found(store.groups.get(id), 'Group'),
  },
};
