import { parseUrl } from 'lib/url';
import { type RefObject, useEffect } from 'react';

interface OpenedFrame {
  frame: RefObject<HTMLIFrameElement | null>;
  url: string;
}

const openedFrames = new Set<OpenedFrame>();

/** Allows messages from the page at this URL for as long as the iframe shows it. */
export function useOpenedFrame(frame: OpenedFrame['frame'], url: string) {
  useEffect(() => {
    const opened = { frame, url };
    openedFrames.add(opened);
    return () => void openedFrames.delete(opened);
  }, [frame, url]);
}

/** Whether a message is from an iframe that the app opened and that is still on that origin. */
export const isFromOpenedFrame = ({ source, origin }: MessageEvent) =>
  [...openedFrames].some(
    ({ frame, url }) =>
      source !== null &&
      source === frame.current?.contentWindow &&
      origin === parseUrl(url)?.origin,
  );
