import { getBridge, type MediaFile } from 'lib/bridge';

function camera() {
  const { mediaCapture } = getBridge() ?? {};
  if (!mediaCapture) throw new Error('The camera is only available in the phone app');
  return mediaCapture;
}

const actions = {
  capturePhoto: async (): Promise<MediaFile[]> => camera().captureImage(),
  captureVideo: async (): Promise<MediaFile[]> => camera().captureVideo(),
};

/** Takes a photo or a video. The promise rejects if the member cancels. */
export const useNativeCameraActions = () => actions;
