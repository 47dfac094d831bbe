import type { ApolloClient } from '@apollo/client';
import type { Upload } from 'app/_helpers/uploadFile';
import { postRoomImage, useRoomImageUpload } from './useRoomImageUpload';

async function sendBanner({ cache }: ApolloClient, roomId: number, file: Upload['file']) {
  const url = await postRoomImage(roomId, 'loop_bg_file', file);
  if (url) cache.modify({ id: `Room:${roomId}`, fields: { bannerIconUrl: () => url } });
}

/** Uploads a room's banner. `upload` resolves to why it failed, if it did. */
export const useUploadRoomBannerImage = () =>
  useRoomImageUpload(sendBanner, 'banner_image_upload_failed');
