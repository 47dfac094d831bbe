import { onBackOnline } from 'lib/backOnline';
import { useEffect, useState } from 'react';

/**
 * Whether the image at `src` couldn't be loaded, to show something in its place; give `onError` to
 * the image. It is tried again whenever the line may be back, out of sight: one that is gone for
 * good would make its placeholder flicker.
 */
export function useMissingImage(src: string | null | undefined) {
  const [failed, setFailed] = useState<string>();
  const isMissing = Boolean(src) && src === failed;
  useEffect(() => {
    if (!isMissing || !failed) return;
    return onBackOnline(() => {
      const image = new Image();
      image.onload = () => setFailed((latest) => (latest === failed ? undefined : latest));
      image.src = failed;
    });
  }, [isMissing, failed]);
  return { isMissing, onError: () => setFailed(src ?? undefined) };
}
