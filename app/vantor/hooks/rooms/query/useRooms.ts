import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetRoomsQuery } from 'app/vantor/gql/generated/operations';
import { GET_ROOMS } from 'app/vantor/gql/src/rooms/query/getRooms';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** All rooms, or without conversations. */
export const RoomVisibility = { all: 'all', publicPrivate: 'publicPrivate' } as const;
export type RoomVisibility = keyof typeof RoomVisibility;

export type RoomSummary = GetRoomsQuery['getRooms'][number];

const none: RoomSummary[] = [];

/** Summaries of the member's rooms; empty until loaded or while skipped. */
export function useRooms(
  visibility: RoomVisibility = RoomVisibility.all,
  options?: { skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy },
) {
  const { loading, error, data } = useQuery(GET_ROOMS, { variables: { visibility }, ...options });
  return { loading, error, data: data?.getRooms ?? none };
}
