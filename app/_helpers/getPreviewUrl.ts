import { addressOfMediaFile, isMediaFile } from 'app/native/mediaFile';
import type { MediaFile } from 'lib/bridge';

/** An address that an image or video element can show. */
export const getPreviewUrl = (file: File | MediaFile) =>
  isMediaFile(file) ? addressOfMediaFile(file) : URL.createObjectURL(file);
