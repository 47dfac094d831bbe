import { parseAddress } from 'lib/address';
import { type RefObject, useEffect } from 'react';

interface OpenedFrame {
  frame: RefObject<HTMLIFrameElement | null>;
  address: string;
}

const openedFrames = new Set<OpenedFrame>();

/** Lets the page at this address talk to the app for as long as the frame shows it. */
export function useOpenedFrame(frame: OpenedFrame['frame'], address: string) {
  useEffect(() => {
    const opened = { frame, address };
    openedFrames.add(opened);
    return () => void openedFrames.delete(opened);
  }, [frame, address]);
}

/** Whether a message comes from a page that the app itself put into a frame, and not from where that page went. */
export const isFromOpenedFrame = ({ source, origin }: MessageEvent) =>
  [...openedFrames].some(
    ({ frame, address }) =>
      source !== null &&
      source === frame.current?.contentWindow &&
      origin === parseAddress(address)?.origin,
  );
