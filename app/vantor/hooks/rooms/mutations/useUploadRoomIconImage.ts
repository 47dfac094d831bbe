import type { ApolloClient } from '@apollo/client';
import type { Upload } from 'app/_helpers/uploadFile';
import { RESET_ROOM_ICON } from 'app/vantor/gql/src/rooms/mutation/resetRoomIcon';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { updateMenuIcon } from '../cacheUpdates/updateMenuIcon';
import { roomQueue } from './roomQueue';
import { postRoomImage, useRoomImageUpload } from './useRoomImageUpload';

/** Uploads a room's icon. `upload` resolves to why it failed, if it did. */
export function useUploadRoomIconImage() {
  const [resetIcon] = useAction(RESET_ROOM_ICON, (roomId: number) => ({
    variables: { roomId },
    context: roomQueue(roomId),
  }));
  const send = useCallback(
    async (client: ApolloClient, roomId: number, file: Upload['file']) => {
      // A designed icon would hide the uploaded one.
      await resetIcon(roomId);
      const iconUrl = await postRoomImage(roomId, 'loop_icon', file);
      await refreshQuery(client, GET_ROOM, { roomId });
      if (iconUrl) updateMenuIcon(client.cache, roomId, { iconUrl, svgIcon: null });
    },
    [resetIcon],
  );
  return useRoomImageUpload(send, 'room_icon_upload_failed');
}
