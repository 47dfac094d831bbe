import { secondsNow } from '../clock';
import type { Context } from '../context';
import { checkIn, type Presence } from '../presence';
import { live, type Resolvers } from './types';

/** Two reporting periods of the clients: one lost report does not turn a member offline. */
const ONLINE_SECONDS = 120;

export const presence: Resolvers = {
  Query: {
    getOnlineUsers: (_: unknown, __: object, { store }: Context) => {
      const since = secondsNow() - ONLINE_SECONDS;
      return store.members.filter(({ id }) => (store.onlineSince.get(id) ?? 0) >= since);
    },
  },
  Mutation: {
    // Members report themselves only, whatever id the request names.
    notifyUserIsOnline: (_: unknown, __: object, context: Context) => checkIn(context),
  },
  Subscription: {
    userOnlineNotification: live<Presence, { userId: number }>(
      (event, { userId }) => event.userId === userId,
    ),
  },
};
