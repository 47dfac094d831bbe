import { recordVisit } from '../analytics/recordVisit';
import { checkIn } from '../presence';
import { live, type Resolvers } from './types';

export const presence: Resolvers = {
  Query: {
    getOnlineUsers: (_, __, { store }) =>
      store.members.filter(({ id }) => store.onlineSince.has(id)),
  },
  Mutation: {
    // Members can only report their own presence, whatever user id they send.
    notifyUserIsOnline: (_, __, context) => {
      recordVisit(context, 'app');
      return checkIn(context);
    },
  },
  Subscription: {
    userOnlineNotification: live((event, { userId }) => event.userId === userId),
  },
};
