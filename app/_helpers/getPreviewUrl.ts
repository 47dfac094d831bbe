import type { MediaFile } from 'lib/bridge';
import { getMediaFileUrl, isMediaFile } from './mediaFile';

/** A URL for previewing a local file in an image or video element. */
export const getPreviewUrl = (file: File | MediaFile) =>
  isMediaFile(file) ? getMediaFileUrl(file) : URL.createObjectURL(file);
