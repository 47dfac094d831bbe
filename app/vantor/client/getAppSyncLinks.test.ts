/*
 * Tests the managed back end from two sides: one query through a complete client, with `fetch`
 * replaced, shows the address and headers that go out, and `managedServer` alone shows how the
 * socket's address follows from the HTTP one.
 */
import { setCookie } from 'app/_helpers/auth/utils';
import { GET_USER_AUTH_TYPE } from 'app/vantor/gql/src/users/query/getUserAuthType';
import { expect, test, vi } from 'vitest';
import { getClient } from './client';
import { managedServer } from './managedServer';

test('requests to the managed back end use its URL, API key and the session keys', async () => {
  setCookie('session_key', 'session');
  setCookie('shared_key', 'shared');
  const response = new Response(JSON.stringify({ data: { getUserAuthType: 'local' } }));
  // A response body can be read only once, so this one object serves a single request.
  const request = vi.spyOn(globalThis, 'fetch').mockResolvedValue(response);
  const appSyncUri = 'https://managed.example/graphql';
  const { client } = await getClient({
    app_name: 'Test',
    quibp_id: 1,
    graphql_settings: { useServerless: true, useAppSync: true, appSyncUri, appSyncApiKey: 'key' },
  });

  const { data } = await client.query({ query: GET_USER_AUTH_TYPE, variables: { userId: 1 } });
  expect(data).toEqual({ getUserAuthType: 'local' });
  expect(request).toHaveBeenCalledWith(
    appSyncUri,
    expect.objectContaining({
      headers: expect.objectContaining({
        'x-api-key': 'key',
        'x-ostel-session-key': 'session',
        'x-ostel-shared-key': 'shared',
      }),
    }),
  );
});

// The first host has `.appsync-api.` swapped for `.appsync-realtime-api.`, the second gets
// `/realtime` appended; in both, `https` becomes `wss`.
test.each([
  ['https://a1.appsync-api.example/graphql', 'wss://a1.appsync-realtime-api.example/graphql'],
  ['https://service.example/graphql', 'wss://service.example/graphql/realtime'],
])('the socket of %s is at %s', (url, socketUrl) => {
  const keys = { currentKey: () => 'key', renewKeys: () => {} };
  expect(managedServer(url, keys).url).toBe(socketUrl);
});
