import { useAppSettings } from 'lib/ui';
import { type ImageSize, resizedImageAddress } from './imageAddress';

/** The address of an image's copy in the size it is drawn at. */
export function useImageCrop<T>({ src, ...size }: ImageSize & { src: T }) {
  const { cdn_url } = useAppSettings();
  return resizedImageAddress(src, cdn_url, size);
}
