import { SESSION_CHANGED } from './responseStore';
import { isCached } from './routing';
import {
  type FetchEvent,
  forgetPendingResponses,
  staleWhileRevalidate,
} from './staleWhileRevalidate';

/** What we use of the worker's global scope, whose own types can't be mixed with the DOM's. */
declare const self: {
  location: Location;
  skipWaiting(): Promise<void>;
  clients: { claim(): Promise<void> };
  addEventListener(
    type: 'install' | 'activate',
    listener: (event: Pick<FetchEvent, 'waitUntil'>) => void,
  ): void;
  addEventListener(type: 'message', listener: (event: MessageEvent) => void): void;
  addEventListener(
    type: 'fetch',
    listener: (event: FetchEvent & { respondWith(response: Promise<Response>): void }) => void,
  ): void;
};

/** The page names the operations to cache in the script's URL. */
const operations = new URLSearchParams(self.location.search).getAll('op');

self.addEventListener('install', (event) => event.waitUntil(self.skipWaiting()));
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()));

self.addEventListener('message', ({ data }) => {
  if (data === SESSION_CHANGED) forgetPendingResponses();
});

self.addEventListener('fetch', (event) => {
  if (!isCached(event.request, operations)) return;
  event.respondWith(staleWhileRevalidate(event).then((response) => response ?? Response.error()));
});
