import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import type { Room } from './Room';

interface Options {
  roomId?: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

const noRoom: Partial<Room> = {};

/** The room with its members and folders; an empty object until loaded. */
export function useRoom({ roomId = 0, fetchPolicy = 'cache-first' }: Options) {
  const { loading, error, data, refetch } = useQuery(GET_ROOM, {
    variables: { roomId },
    fetchPolicy,
    skip: !roomId,
  });
  const room = data?.getRoom as Room | undefined;
  return { loading, error, data: room?.id === roomId ? room : noRoom, refetch };
}
