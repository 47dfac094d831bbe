import { type ImageSize, resizedImageUrl } from 'lib/imageUrl';
import { useAppSettings } from 'lib/ui';

/** The URL of an image resized for the size it is rendered at. */
export function useImageCrop<T>({ src, ...size }: ImageSize & { src: T }) {
  const { cdn_url } = useAppSettings();
  return resizedImageUrl(src, cdn_url, size);
}
