import type { ApolloClient } from '@apollo/client';
import type { Upload } from 'app/_helpers/uploadFile';
import { RESET_ROOM_ICON } from 'app/vantor/gql/src/rooms/mutation/resetRoomIcon';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { updateMenuIcon } from '../cacheUpdates/updateMenuIcon';
import { postRoomImage, useRoomImageUpload } from './useRoomImageUpload';

async function sendIcon(client: ApolloClient, roomId: number, file: Upload['file']) {
  // A designed icon would hide the uploaded one.
  await client.mutate({ mutation: RESET_ROOM_ICON, variables: { roomId } });
  const iconUrl = await postRoomImage(roomId, 'loop_icon', file);
  await refreshQuery(client, GET_ROOM, { roomId });
  if (iconUrl) updateMenuIcon(client.cache, roomId, { iconUrl, svgIcon: null });
}

/** Uploads a room's icon. `upload` resolves to whether it succeeded. */
export const useUploadRoomIconImage = () => useRoomImageUpload(sendIcon);
