import { useRouteLinkRoomMemberExport } from 'app/plugins/RouteLinkRoomMemberExport/useRouteLinkRoomMemberExport';
import type { Room, RoomAction } from 'app/vantor/hooks/rooms/query/Room';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { createContext, type ReactNode, use } from 'react';

/** An action that the server offers, or one with a `callback` that the client adds. */
export interface RoomOption extends RoomAction {
  callback?: () => unknown;
}

const infoOf = ({ typeSpecificProps: props, ...room }: Partial<Room>, options?: RoomOption[]) => ({
  folders: room.folders ?? [],
  admins: room.admins ?? [],
  settings: props?.settings ?? [],
  pages: props?.dashboards ?? [],
  options: options ?? [],
  showPostsInHomeFeed: room.showPostsInHomefeed ?? false,
});

const DefaultContextProps = { ...infoOf({}), roomId: '', loading: false };

const RoomInfoContext = createContext(DefaultContextProps);

export const useRoomInfoContext = () => use(RoomInfoContext);

interface RoomInfoContextProviderProps {
  roomId: string;
  children: ReactNode;
}

/** Fetches the room anew on each mount, since the member's rights in it may have changed. */
export function RoomInfoContextProvider({ roomId, children }: RoomInfoContextProviderProps) {
  const { data: room, loading } = useRoom({ roomId: parseId(roomId), fetchPolicy: 'network-only' });
  const options = useRouteLinkRoomMemberExport({
    options: room.typeSpecificProps?.roomActions,
    roomId,
  });
  // Only the first load counts: a refetch must not unmount the sections or the open editor.
  const value = { ...infoOf(room, options), roomId, loading: loading && !room.id };
  return <RoomInfoContext value={value}>{children}</RoomInfoContext>;
}
