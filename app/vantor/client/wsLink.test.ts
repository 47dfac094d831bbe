/*
 * Checks how endpoint settings become a socket URL and an HTTP URL, and how a live socket
 * reconnects. The first two tests call `getGraphQLUris` directly. The last one drives `LiveSocket`
 * through a fake `WebSocket` and fake timers, so it needs no network.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { LiveSocket } from './liveSocket';
import { getGraphQLUris } from './wsLink';

const settings = { uri: 'https://a.example/api', wsUri: 'wss://b.example/live' };

// The last row fixes the precedence: serverless settings win over `graphql_server`, and
// `useAppSync` replaces only the HTTP URL while the socket stays on `wsUri`.
test.each([
  [{}, 'wss://', 'https://'],
  [{ graphql_server: 'http://a.example:81/x' }, 'ws://a.example:81/graphql', 'http://a.example:81'],
  [{ graphql_server: 'https://a.example' }, 'wss://a.example/graphql', 'https://a.example'],
  [{ graphql_settings: { ...settings, useServerless: true } }, settings.wsUri, settings.uri],
  [
    {
      graphql_server: 'https://own.example',
      graphql_settings: {
        ...settings,
        useServerless: true,
        useAppSync: true,
        appSyncUri: 'https://managed.example/graphql',
      },
    },
    settings.wsUri,
    'https://managed.example/graphql',
  ],
])('the settings %j resolve to %s and %s', (appSettings, wsUri, uri) => {
  expect(getGraphQLUris(appSettings)).toEqual({ wsUri, uri });
});

test('settings without any server throw', () => {
  // `useAppSync` counts only together with `useServerless`, so this object selects no endpoint,
  // yet its presence skips the fallback for empty settings.
  expect(() => getGraphQLUris({ graphql_settings: { useAppSync: true } })).toThrow(
    'GraphQL endpoints not defined',
  );
});

test('a lost connection is tried again when the member returns, and only once', () => {
  vi.useFakeTimers();
  const opened: { onclose?: () => void }[] = [];
  class FakeSocket {
    onclose?: () => void;
    constructor() {
      opened.push(this);
    }
    close() {}
  }
  vi.stubGlobal('WebSocket', FakeSocket);
  // Registered as a hook so that the real timers and globals come back even when an expectation
  // fails.
  onTestFinished(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
  const server = { url: '', greeting: () => ({}), startPayload: () => ({}), idleTimeout: 1e9 };
  const running = new LiveSocket(server).run({ query: '' }).subscribe();
  opened[0]?.onclose?.();
  window.dispatchEvent(new Event('online'));
  expect(opened).toHaveLength(2);
  // A retry timer still pending from the lost connection would fire in this span and open a third
  // socket.
  vi.advanceTimersByTime(50_000);
  window.dispatchEvent(new Event('online'));
  expect(opened).toHaveLength(2);
  running.unsubscribe();
});
