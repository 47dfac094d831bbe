import { useQuery } from '@apollo/client/react';
import type { GetRoomTemplatesQuery } from 'app/vantor/gql/generated/operations';
import { GET_ROOM_TEMPLATES } from 'app/vantor/gql/src/rooms/query/getRoomTemplates';

export type RoomTemplate = GetRoomTemplatesQuery['getRoomTemplates'][number];

/** The templates for creating a room. */
export function useRoomTemplates() {
  const { data, loading, error, refetch } = useQuery(GET_ROOM_TEMPLATES);
  return { data: data?.getRoomTemplates, loading, error, refetch };
}
