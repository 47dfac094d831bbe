import { useRoomList } from 'app/vantor/hooks/rooms/query/useRoomList';
import { useMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { createContext, type ReactNode, use } from 'react';
import { type Choices, copiedPermissions } from './copiedPermissions';

/** Rooms beyond these are not copied, and the screen says so. */
const ROOMS = 500;

interface Source {
  fromUserId: number;
  choices: Choices;
  choose: (change: (choices: Choices) => Partial<Choices>) => void;
}

function useCopiedPermissions({ fromUserId, choices, choose }: Source) {
  // Always from the server: an outdated response would grant what the source no longer has.
  const profile = useMemberProfile(fromUserId, 'network-only');
  // Not even through the cache, where a room holds only one member's role at a time.
  const rooms = useRoomList({ userId: fromUserId, pageSize: ROOMS }, 'no-cache');
  return {
    fromUserId,
    profile,
    rooms,
    choices,
    choose,
    /** What will be copied; undefined until the profile and the rooms have loaded. */
    permissions:
      profile.data && rooms.roomList && copiedPermissions(profile.data, rooms.roomList, choices),
  };
}

const CopyUserPermissionsContext = createContext<ReturnType<typeof useCopiedPermissions> | null>(
  null,
);

/** Holds one member's permissions and what is left out of them. Key it by the member. */
export function CopyUserPermissionsContextProvider({
  children,
  ...source
}: Source & { children: ReactNode }) {
  return (
    <CopyUserPermissionsContext value={useCopiedPermissions(source)}>
      {children}
    </CopyUserPermissionsContext>
  );
}

export function useCopyUserPermissionsContext() {
  const copied = use(CopyUserPermissionsContext);
  if (!copied) throw new Error('CopyUserPermissionsContextProvider is missing');
  return copied;
}
