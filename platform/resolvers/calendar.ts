/*
 * Answers event searches by choosing the rooms, reading their events and keeping those that
 * overlap the asked month. The member goes along to the event and description lookups, so the
 * result depends on who asks.
 */
import type { Context } from '../context';
import { notFound } from '../guards';
import { eventsIn, monthRange } from '../posts/calendar';
import { valueFor } from '../posts/fieldAccess';
import { endOf } from '../posts/status';
import { isRoomMember, mayReadRoom } from '../store/rooms';
import type { Resolvers } from './types';

function searchedRooms({ store, member }: Context, roomId?: number | null) {
  // A room id of 0 counts as no room, as does null.
  if (!roomId) return store.rooms.filter((room) => isRoomMember(room, member));
  const room = store.rooms.get(roomId);
  if (!room || !mayReadRoom(room, member)) throw notFound('Room');
  return [room];
}

export const calendar: Resolvers = {
  Query: {
    searchForEvents: (_, { input }, context) => {
      const { store, member } = context;
      const { from, to } = monthRange(input?.monthYear);
      return eventsIn(store, searchedRooms(context, input?.roomId), member)
        .filter(({ times }) => times.start_datetime < to && endOf(times) >= from)
        .map(({ post, room, times }) => ({
          id: post.id,
          text: post.title,
          allDay: Boolean(times.allDayChecked),
          startTimestamp: times.start_datetime,
          endTimestamp: times.end_datetime ?? times.start_datetime,
          creatorTimezone: times.creator_timezone,
          description: String(valueFor(store, post, member, 'text') ?? ''),
          folderId: post.folderId,
          room,
        }));
    },
  },
};
