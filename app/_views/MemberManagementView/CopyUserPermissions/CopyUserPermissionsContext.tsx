import { useRoomList } from 'app/vantor/hooks/rooms/query/useRoomList';
import { useMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { createContext, type ReactNode, use, useCallback, useState } from 'react';
import { type Choices, copiedPermissions, noChoices } from './copiedPermissions';

/** Rooms beyond these are not copied. */
const ROOMS = 500;

function useCopiedPermissions(fromUserId: number) {
  // Always from the server: an outdated response would grant what the source no longer has.
  const profile = useMemberProfile(fromUserId, 'network-only');
  // Not even through the cache, where a room holds only one member's role at a time.
  const rooms = useRoomList({ userId: fromUserId, pageSize: ROOMS }, 'no-cache');
  const [choices, setChoices] = useState(noChoices);
  const choose = useCallback(
    (change: (choices: Choices) => Partial<Choices>) =>
      setChoices((current) => ({ ...current, ...change(current) })),
    [],
  );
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

interface ProviderProps {
  fromUserId: number;
  children: ReactNode;
}

/** Holds one member's permissions and what is left out of them. Key it by the member. */
export function CopyUserPermissionsContextProvider({ fromUserId, children }: ProviderProps) {
  return (
    <CopyUserPermissionsContext value={useCopiedPermissions(fromUserId)}>
      {children}
    </CopyUserPermissionsContext>
  );
}

export function useCopyUserPermissionsContext() {
  const copied = use(CopyUserPermissionsContext);
  if (!copied) throw new Error('CopyUserPermissionsContextProvider is missing');
  return copied;
}
