import { parseUrl } from 'lib/url';
import { type RefObject, useEffect } from 'react';
import { onSessionChange } from './auth/sessionChanged';

interface OpenedPage {
  getWindow: () => Window | null | undefined;
  /** The URL that the app loaded there. */
  url: string;
}

const frames = new Set<OpenedPage>();
const windows = new Map<Window, OpenedPage>();

// A window outlives the session, and must not act for the next member.
onSessionChange(() => windows.clear());

/** Allows messages from the page at this URL for as long as the iframe shows it. */
export function useOpenedFrame(frame: RefObject<HTMLIFrameElement | null>, url: string) {
  useEffect(() => {
    const page = { getWindow: () => frame.current?.contentWindow, url };
    frames.add(page);
    return () => void frames.delete(page);
  }, [frame, url]);
}

/** Opens a window that may send messages to the app. Unlike other links, it keeps its `opener`. */
export function openMessagingWindow(url: string, name: string, features?: string) {
  const opened = window.open(url, name, features);
  if (opened) windows.set(opened, { getWindow: () => (opened.closed ? null : opened), url });
}

/** Whether a message is from an iframe or window that the app opened, still on the same origin. */
export const isFromOpenedPage = ({ source, origin }: Pick<MessageEvent, 'source' | 'origin'>) =>
  source !== null &&
  // Opaque origins all read "null", so they identify nobody.
  origin !== 'null' &&
  [...frames, ...windows.values()].some(
    ({ getWindow, url }) => source === getWindow() && origin === parseUrl(url)?.origin,
  );
