import type { Context } from '../context';
import type { BadgeAward } from '../store/members';
import type { Resolvers } from './types';

export const badges: Resolvers = {
  BadgeAward: {
    badge: ({ badgeId }: BadgeAward, _: object, { store }: Context) => store.badges.get(badgeId),
  },
};
