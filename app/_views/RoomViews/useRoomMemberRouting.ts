import { useRouteParams } from 'app/navigation/routing/useRouteParams';

/** The member in the URL. Any text counts as an id. */
export function useRoomMemberRouting() {
  const { userId } = useRouteParams();
  return { isValidMemberId: Boolean(userId), userId };
}
