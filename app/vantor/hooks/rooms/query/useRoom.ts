import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetRoomQuery } from 'app/vantor/gql/generated/operations';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { Room } from './Room';

interface Options {
  roomId?: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

const noRoom: Partial<Room> = {};

/** Variables that have just changed still come with the data of the last ones. */
const roomIn = (data: GetRoomQuery | undefined, roomId: number) =>
  data?.getRoom.id === roomId ? (data.getRoom as Room) : noRoom;

/** The room with its members and folders; an empty object until loaded. */
export function useRoom({ roomId = 0, fetchPolicy = 'cache-first' }: Options) {
  const { loading, error, data, refetch } = useQuery(GET_ROOM, {
    variables: { roomId },
    fetchPolicy,
    skip: !roomId,
  });
  return { loading, error, data: roomIn(data, roomId), refetch };
}

/** The same for the room's own screen, which may have missed changes while it was closed. */
export function useRevalidatedRoom({ roomId }: { roomId: number }) {
  const { error, data, refetch } = useRevalidatedQuery(GET_ROOM, {
    variables: { roomId },
    skip: !roomId,
  });
  return { error, data: roomIn(data, roomId), refetch };
}
