import { useQuery } from '@apollo/client/react';
import { GET_ROOM_TEMPLATES } from 'app/vantor/gql/src/rooms/query/getRoomTemplates';

/** The templates for creating a room. */
export function useRoomTemplates() {
  const { data, loading, error } = useQuery(GET_ROOM_TEMPLATES);
  return { data: data?.getRoomTemplates, loading, error };
}
