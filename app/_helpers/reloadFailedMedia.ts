import { onBackOnline } from 'lib/backOnline';

/** Out of sight first: a picture that is gone for good would make its text flicker. */
function reloadImage(image: HTMLImageElement) {
  const { src } = image;
  const probe = new Image();
  probe.onload = () => {
    if (image.src === src) image.src = src;
  };
  probe.src = src;
}

function reloadVideo(video: HTMLVideoElement) {
  const { currentTime } = video;
  video.load();
  video.currentTime = currentTime;
}

/**
 * Has images and videos that failed during an outage load again after it, wherever they are. What
 * shows something in an image's place needs `useMissingImage`. Returns what ends it.
 */
export const reloadFailedMedia = () =>
  onBackOnline(() => {
    for (const image of document.images) {
      if (image.src && image.complete && !image.naturalWidth) reloadImage(image);
    }
    for (const video of document.querySelectorAll('video')) {
      const hasFailed = video.error || video.networkState === video.NETWORK_NO_SOURCE;
      if (hasFailed) reloadVideo(video);
    }
  });
