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

/** Takes a photo or a video; a cancelled one fails its promise. */
export const useNativeCameraActions = () => actions;
