import { useRouteParams } from 'app/navigation/routing/useRouteParams';

/** The room id in the URL, without a query that ended up inside the path. */
export function useRoomIdFromParams() {
  const { roomId = '' } = useRouteParams();
  return roomId.replace(/\?.*/s, '');
}
