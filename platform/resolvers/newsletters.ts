import { administeredRoom } from '../rooms/roomAccess';
import type { Resolvers } from './types';

export const newsletters: Resolvers = {
  Query: {
    getRoomNewsletters: (_, { roomId }, context) => {
      const { id } = administeredRoom(context, roomId);
      return context.store.newsletters.filter(({ roomIds }) => roomIds.includes(id));
    },
  },

  Newsletter: {
    roomAssociated: ({ roomIds }, _, { store }) => store.rooms.pick(roomIds),
  },
};
