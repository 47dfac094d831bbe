import type { Context } from '../context';
import type { UserBadge } from '../store/members';
import type { Resolvers } from './types';

export const badges: Resolvers = {
  UserBadge: {
    badge: ({ badgeId }: UserBadge, _: object, { store }: Context) => store.badges.get(badgeId),
  },
};
