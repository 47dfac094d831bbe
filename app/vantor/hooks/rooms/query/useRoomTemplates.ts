import { GET_ROOM_TEMPLATES } from 'app/vantor/gql/src/rooms/query/getRoomTemplates';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { RoomSettings } from './Room';

export interface RoomTemplate {
  name: string;
  description?: string | null;
  /** `roomSort` is what a room calls `sortAlpha`. */
  options: Omit<RoomSettings, 'sortAlpha'> & { roomSort?: string };
  folders: { name: string; form: { id: number; type?: string | null } }[];
}

/** The templates for creating a room. */
export function useRoomTemplates() {
  const { data, loading, error, refetch } = useQuery(GET_ROOM_TEMPLATES);
  return { data: data?.getRoomTemplates as RoomTemplate[] | undefined, loading, error, refetch };
}
