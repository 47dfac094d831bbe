import type { Context } from '../context';
import { live, type Resolvers } from './types';

interface Presence {
  appId: number;
  userId: number;
  type: string;
  timestamp: number;
}

/** A member counts as online for a little longer than the clients' reporting period. */
const ONLINE_SECONDS = 120;
const MS = 1000;
const now = () => Math.floor(Date.now() / MS);

export const presence: Resolvers = {
  Query: {
    getOnlineUsers: (_: unknown, __: object, { store }: Context) => {
      const since = now() - ONLINE_SECONDS;
      return store.members.filter(({ id }) => (store.onlineSince.get(id) ?? 0) >= since);
    },
  },
  Mutation: {
    // The caller reports itself, whatever member the request names.
    notifyUserIsOnline: (_: unknown, { appId }: { appId: number }, context: Context) => {
      const { member, store, publish } = context;
      const event: Presence = { appId, userId: member.id, type: 'checkIn', timestamp: now() };
      store.onlineSince.set(member.id, event.timestamp);
      publish('userOnlineNotification', event);
      return event;
    },
  },
  Subscription: {
    userOnlineNotification: live<Presence, { userId: number }>(
      (event, { userId }) => event.userId === userId,
    ),
  },
};
