import type { Context } from '../context';
import { checkIn, type Presence } from '../presence';
import { live, type Resolvers } from './types';

export const presence: Resolvers = {
  Query: {
    getOnlineUsers: (_: unknown, __: object, { store }: Context) =>
      store.members.filter(({ id }) => store.onlineSince.has(id)),
  },
  Mutation: {
    // Members can only report their own presence, whatever user id they send.
    notifyUserIsOnline: (_: unknown, __: object, context: Context) => checkIn(context),
  },
  Subscription: {
    userOnlineNotification: live<Presence, { userId: number }>(
      (event, { userId }) => event.userId === userId,
    ),
  },
};
