import { SubscriptionClient } from 'subscriptions-transport-ws';
import { expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { serveForRealServer } from './realServer';
import { createPlatform } from './server';

test('serves pages locally and proxies settings, sign-in and the socket', async () => {
  const real = await createPlatform({ pages: (_, response) => response.end('theirs') });
  const { url, close } = await serveForRealServer({
    port: 0,
    target: real.url,
    pages: (_, response) => response.end('ours'),
  });
  const headers = { 'X-Requested-With': 'XMLHttpRequest', 'Content-Type': 'application/json' };
  expect(await (await fetch(`${url}/rooms/1`)).text()).toBe('ours');
  for (const path of ['/views?scorm_frame=1', '/html/views/iframe/1', '/zip/1/atoms.json']) {
    expect(await (await fetch(url + path)).text(), path).not.toBe('ours');
  }

  const settings = await (await fetch(`${url}/app_settings.json`, { headers })).json();
  expect(settings.app_settings.graphql_server).toBe(url);

  const body = JSON.stringify({ username: 'jun', password: 'jun' });
  const signIn = await fetch(`${url}/login.json`, { method: 'POST', headers, body });
  const { session_key, shared_key } = (await signIn.json()).auth_info;
  const socket = new SubscriptionClient(
    `${url.replace('http', 'ws')}/graphql`,
    { connectionParams: { 'x-ostel-session-key': session_key, 'x-ostel-shared-key': shared_key } },
    WebSocket,
  );
  const data = await new Promise((resolve, reject) =>
    socket
      .request({ query: '{ getMySettings { username } }' })
      .subscribe({ next: (result) => resolve(result.data), error: reject }),
  );
  expect(data).toEqual({ getMySettings: { username: 'jun' } });

  socket.close();
  await Promise.all([close(), real.close()]);
});
