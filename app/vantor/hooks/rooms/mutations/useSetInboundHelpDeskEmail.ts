import { useApolloClient } from '@apollo/client/react';
import { SET_INBOUND_EMAIL } from 'app/vantor/gql/src/rooms/mutation/setInboundEmail';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { Room } from '../query/Room';
import { type FolderOfRoom, readRoom } from './cachedRoom';
import { roomQueue } from './roomQueue';

/** Sets a help desk folder's public address. Optimistic, rolled back on failure. */
export function useSetInboundHelpDeskEmail({ roomId, folderId }: FolderOfRoom) {
  const { cache } = useApolloClient();
  const [setInboundEmail, state] = useAction(SET_INBOUND_EMAIL, (email: string) => {
    const input = { roomId: parseId(roomId), folderId: parseId(folderId), email };
    const room = readRoom(cache, roomId, { optimistic: true }) as Room | null;
    // The response replaces the room's folder list, so the optimistic one needs every folder.
    const folders = room?.folders.map(({ id, typeSpecificProps: props }) => ({
      __typename: 'Folder' as const,
      id,
      typeSpecificProps: id === input.folderId ? { ...props, inboundEmail: email } : props,
    }));
    return {
      variables: { input },
      context: roomQueue(input.roomId),
      optimisticResponse: folders && {
        setInboundHelpDeskEmailAddress: { __typename: 'Room' as const, id: input.roomId, folders },
      },
    };
  });
  return { setInboundEmail, ...state };
}
