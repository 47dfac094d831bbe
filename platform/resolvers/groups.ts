import type { Context } from '../context';
import { found } from '../guards';
import type { Resolvers } from './types';

export const groups: Resolvers = {
  Query: {
    getGroup: (_: unknown, { id }: { id: number }, { store }: Context) =>
      found(store.groups.get(id), 'Group'),
  },
};
