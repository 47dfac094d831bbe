import { getBridge, type MediaFile } from 'lib/bridge';

/** Whether a file comes from the device's camera, not from the browser. */
export function isMediaFile(file: File | MediaFile): file is MediaFile {
  const { MediaFile } = getBridge()?.mediaCapture ?? {};
  return Boolean(MediaFile && file instanceof MediaFile);
}

/** The file:// URL of a captured file. */
export const getMediaFileUrl = ({ fullPath }: MediaFile) =>
  fullPath.startsWith('file://') ? fullPath : `file://${fullPath}`;
