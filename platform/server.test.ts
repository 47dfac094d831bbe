/*
 * Exercises one running platform from the outside, over plain HTTP, GraphQL and sockets. All tests
 * share that platform, and `control.reset()` before each of them clears its state, so session keys
 * never carry over from one test to the next. `signIn` turns a login response into session
 * headers, which `graphQL` sends with its requests and `openSocket` passes as connection
 * parameters. Opened sockets collect in a shared list that is emptied after each test.
 */
import { SubscriptionClient } from 'subscriptions-transport-ws';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { createPlatform, type Platform, type PlatformControl } from './server';

let platform: Platform;
let control: PlatformControl;

beforeAll(async () => {
  platform = await createPlatform({ control: true });
  // `control` is optional in `Platform` and is set only when the option asks for it; the check
  // also narrows the type for the assignment.
  if (!platform.control) throw new Error('The test controls are missing');
  control = platform.control;
});
beforeEach(() => control.reset());
afterAll(() => platform.close());

type Keys = Record<string, string>;

/**
 * An error status does not throw, because `fetch` rejects only if the request itself fails, so
 * callers have to check `status`. With `json` the body is serialized and its content type set;
 * without it, a `FormData` body passes through and `fetch` adds the multipart boundary itself.
 */
async function call(path: string, init: RequestInit & { keys?: Keys; json?: unknown } = {}) {
  const { keys, json, ...rest } = init;
  const response = await fetch(platform.url + path, {
    ...rest,
    headers: { ...keys, ...(json !== undefined && { 'Content-Type': 'application/json' }) },
    ...(json !== undefined && { body: JSON.stringify(json) }),
  });
  // A body can be read only once, so it is taken as text and then parsed if the content type
  // mentions JSON.
  const text = await response.text();
  const isJSON = response.headers.get('content-type')?.includes('json');
  return {
    status: response.status,
    headers: response.headers,
    body: isJSON ? JSON.parse(text) : text,
  };
}

/**
 * Fits both the `auth_info` of a login and the top level of a `/su` or `/exit` response, which use
 * the same key names.
 */
const headersOf = (keys: Record<string, string>): Keys => ({
  'x-ostel-session-key': keys.session_key ?? '',
  'x-ostel-shared-key': keys.shared_key ?? '',
});

/**
 * Works only for accounts whose password equals their user name. A rejected login has no
 * `auth_info`, so `headersOf` throws instead of returning unusable keys.
 */
async function signIn(username: string): Promise<Keys> {
  const { body } = await call('/login.json', {
    method: 'POST',
    json: { username, password: username },
  });
  return headersOf(body.auth_info);
}

const ME = 'query GetMySettings { getMySettings { id username customFormFields } }';

/**
 * The operation name is the word after the first one: `query GetMySettings {` gives
 * `GetMySettings`. Queries must therefore be named, as `query { a { id username } }` would yield
 * `username`.
 */
const graphQL = (keys: Keys, query: string, variables = {}) =>
  call('/graphql', {
    method: 'POST',
    keys,
    json: { query, variables, operationName: /\w+ (\w+)/.exec(query)?.[1] },
  });

const sockets: SubscriptionClient[] = [];
afterEach(() => {
  // `splice(0)` empties the list while returning its content, so no later test closes the same
  // socket again.
  for (const socket of sockets.splice(0)) socket.close();
});
function openSocket(connectionParams: Keys) {
  const url = `${platform.url.replace('http', 'ws')}/graphql`;
  // With `reconnect`, a client whose connection drops keeps trying again until `close()` is called
  // on it.
  const socket = new SubscriptionClient(url, { connectionParams, reconnect: true }, WebSocket);
  sockets.push(socket);
  return socket;
}

test('the right password starts a session, anything else is rejected with a message', async () => {
  const attempts = [
    { username: 'jun', password: 'wrong' },
    { username: 'nobody', password: 'nobody' },
    { username: 'callum', password: 'callum' },
    { username: 'ingrid', password: 'ingrid' },
    { username: 'jun', password: null },
  ];
  for (const json of attempts) {
    const { status, body } = await call('/login.json', { method: 'POST', json });
    // Rejections also have status 200, so only the message and the missing `auth_info` tell them
    // from a success.
    expect({ status, message: typeof body.params.error_msg, keys: body.auth_info }).toEqual({
      status: 200,
      message: 'string',
      keys: undefined,
    });
  }

  const keys = await signIn('hanna');
  const [signedIn, signedOut] = await Promise.all([
    call('/app_settings.json', { keys }),
    call('/app_settings.json'),
  ]);
  expect(signedIn.headers.get('cache-control')).toBe('no-store');
  expect(signedIn.body).toMatchObject({
    user_combined_code: 'de-DE',
    language_map: { cancel: 'Abbrechen' },
    user_settings: { user_id: expect.any(Number) },
  });
  expect(signedOut.body).not.toHaveProperty('user_settings');
  expect(signedOut.body.language_map.cancel).toBe('Cancel');
});

test('an ended session gets no data, and signing out of it still succeeds', async () => {
  const keys = await signIn('jun');
  expect((await call('/login', { method: 'DELETE', keys, json: {} })).status).toBe(200);
  // Repeats the request with keys that have already ended.
  expect((await call('/login', { method: 'DELETE', keys, json: {} })).status).toBe(200);

  const { body } = await graphQL(keys, ME);
  expect(body.errors[0].extensions.code).toBe('UNAUTHENTICATED');
  expect(body.data).toBeNull();
});

test('HTTP and socket return the same result', async () => {
  const keys = await signIn('jun');
  const overHTTP = (await graphQL(keys, ME)).body.data;
  const overSocket = await new Promise((resolve, reject) =>
    openSocket(keys)
      .request({ query: ME, operationName: 'GetMySettings' })
      .subscribe({ next: ({ data }) => resolve(data), error: reject }),
  );
  expect(overSocket).toEqual(overHTTP);
  expect(overHTTP.getMySettings.username).toBe('jun');
  // The custom fields arrive as a JSON string inside the result and need parsing of their own.
  expect(JSON.parse(overHTTP.getMySettings.customFormFields).job_title.value).toBe('Glassblower');
});

test('subscribers see a member come online, and go offline when their last socket closes', async () => {
  const [watcher, tomasz] = await Promise.all([signIn('ada'), signIn('tomasz')]);
  // Member 4 is jun, so this session belongs to jun although tomasz started it.
  const { body: acting } = await call('/su/4/sessions/0.json', { keys: tomasz });
  const jun = headersOf(acting);
  const { id } = (await graphQL(jun, ME)).body.data.getMySettings;
  const events: unknown[] = [];
  const query =
    'subscription S($id: Int!) { userOnlineNotification(appId: 1, userId: $id) { type } }';
  openSocket(watcher)
    .request({ query, variables: { id } })
    .subscribe({ next: ({ data }) => events.push(data?.userOnlineNotification) });
  // The subscription has to reach the server before jun comes online, or the first event would be
  // missed. The requests before it went over HTTP, so a last transport of `socket` shows that it
  // has arrived.
  await expect.poll(() => control.requests.at(-1)?.transport).toBe('socket');

  const online = 'mutation M { notifyUserIsOnline(appId: 1, userId: 0) { userId } }';
  const ownSocket = openSocket(jun);
  // The request is sent only on `subscribe`, even though its result is ignored.
  ownSocket.request({ query: online }).subscribe({});
  await expect.poll(() => events).toEqual([{ type: 'checkIn' }]);
  // Ada sends the same mutation, which must add nothing to the events about jun; the exact list
  // below would not match otherwise.
  await graphQL(watcher, online);
  // End the session before closing its socket.
  expect(
    (await call(`/exit/1/sessions/0.json?${new URLSearchParams(acting)}`, { keys: jun })).status,
  ).toBe(200);
  ownSocket.close();
  await expect.poll(() => events).toEqual([{ type: 'checkIn' }, { type: 'checkOut' }]);
});

test('only administrators can act as another member, until they switch back or sign out', async () => {
  const [jun, tomasz] = await Promise.all([signIn('jun'), signIn('tomasz')]);
  const actAs = (keys: Keys, id: number) => call(`/su/${id}/sessions/0.json`, { keys });
  expect((await actAs(jun, 5)).status).toBe(403);
  expect((await actAs(tomasz, 1)).status).toBe(403);
  // Without a session the answer is 401; the two signed-in members above get 403.
  expect((await actAs({}, 4)).status).toBe(401);

  const { body } = await actAs(tomasz, 4);
  const acting = headersOf(body);
  expect((await graphQL(acting, ME)).body.data.getMySettings.username).toBe('jun');
  const originals = new URLSearchParams({
    original_session_key: body.original_session_key,
    original_shared_key: body.original_shared_key,
  });
  // These keys belong to a valid session, but not to the one that started acting as jun.
  const foreign = new URLSearchParams({
    original_session_key: jun['x-ostel-session-key'] ?? '',
    original_shared_key: jun['x-ostel-shared-key'] ?? '',
  });
  const back = (query: URLSearchParams) =>
    call(`/exit/1/sessions/0.json?${query}`, { keys: acting });
  expect((await back(foreign)).status).toBe(403);
  // The refused attempt has left the acting session usable, and switching back returns tomasz's
  // earlier keys, not new ones.
  expect(headersOf((await back(originals)).body)).toEqual(tomasz);

  const again = headersOf((await actAs(tomasz, 4)).body);
  await call('/login', { method: 'DELETE', keys: tomasz, json: {} });
  // Signing out tomasz also ends the session he started as jun: 401, not the 403 that jun's own
  // session gets.
  expect((await actAs(again, 5)).status).toBe(401);
});

test('a phone is registered for whoever sends the request, even if it names somebody else', async () => {
  const [jun, ada] = [await signIn('jun'), await signIn('ada')];
  const withPhone = async () => {
    const query = `query Details {
      getAppMemberDetails(input: { take: 1000 }) { memberDetails { id hasMobile } } }`;
    const { memberDetails } = (await graphQL(ada, query)).body.data.getAppMemberDetails;
    const phones: { id: number; hasMobile: string }[] = memberDetails;
    return phones.filter(({ hasMobile }) => hasMobile === 'Yes').map(({ id }) => id);
  };
  // Members may have phones already, so only the difference counts: jun's id 4 is added, not the 1
  // in the request.
  const before = await withPhone();
  const json = { uuid: 'phone', memberId: 1 };
  await call('/user_devices.json', { method: 'POST', keys: jun, json });
  expect((await withPhone()).filter((id) => !before.includes(id))).toEqual([4]);
});

test('an uploaded image is served at any requested size', async () => {
  const keys = await signIn('jun');
  const image = new Uint8Array([137, 80, 78, 71, 0, 255]);
  const body = new FormData();
  body.append('user_avatar_src', new Blob([image], { type: 'image/png' }), 'Me & you.PNG');
  expect((await call('/members/4.json', { method: 'POST', keys, body })).status).toBe(200);
  expect((await call('/members/1.json', { method: 'POST', keys, body })).status).toBe(403);

  const query = 'query Q { getMySettings { avatarSrc } }';
  const { avatarSrc } = (await graphQL(keys, query)).body.data.getMySettings;
  // Inserts the size before the extension, so `a.png` becomes `a_76c76.png`. This relies on a
  // lower-case `.png` in the URL, although the uploaded name ends in `.PNG`.
  const response = await fetch(avatarSrc.replace('.png', '_76c76.png'));
  expect(response.headers.get('content-type')).toBe('image/png');
  expect(new Uint8Array(await response.arrayBuffer())).toEqual(image);
});

test('a password reset link works only once', async () => {
  await call('/login.json?reset_request=jun');
  // The token is taken from the mailed link, as a member would receive it.
  const link = new URL(control.mails[0]?.values.link ?? '');
  const json = {
    username: link.searchParams.get('username'),
    pw_token: link.searchParams.get('pw_token'),
    password: 'new password',
  };
  const renew = () => call('/login.json', { method: 'PUT', json });
  expect((await renew()).body).toEqual({});
  expect((await renew()).body.token_mismatch).toBe(true);
  // Signs in with the new password, which the refused second attempt has not undone.
  const { body } = await call('/login.json', { method: 'POST', json });
  expect(body.auth_info.session_key).toBeTruthy();
});

test('test controls delay and fail single requests, and a reset clears everything', async () => {
  const keys = await signIn('ada');
  // GraphQL requests are matched by operation name, REST requests by method and path. Without
  // `times` a failure applies once, so the repeated calls below succeed.
  control.fail('GetMySettings', { code: 'BROKEN', message: 'No luck' });
  control.fail('GET /app_settings.json', { status: 503 });
  expect((await graphQL(keys, ME)).body.errors).toMatchObject([
    { message: 'No luck', extensions: { code: 'BROKEN' } },
  ]);
  expect((await call('/app_settings.json')).status).toBe(503);
  expect((await graphQL(keys, ME)).body.errors).toBeUndefined();
  expect((await call('/app_settings.json')).status).toBe(200);

  control.fail('GetMySettings', { network: true, times: 2 });
  // A network failure gives no response at all, so `fetch` itself rejects.
  await expect(graphQL(keys, ME)).rejects.toThrow();
  await expect(graphQL(keys, ME)).rejects.toThrow();

  const delay = 80;
  control.delay('GetMySettings', delay);
  const started = performance.now();
  await graphQL(keys, ME);
  // Allows 2 ms for timers that fire slightly early, so anything above 78 ms passes.
  expect(performance.now() - started).toBeGreaterThan(delay - 2);

  control.settings({ auto_logout: true });
  expect((await call('/app_settings.json')).body.app_settings.auto_logout).toBe(true);
  control.reset();
  expect((await call('/app_settings.json')).body.app_settings.auto_logout).toBe(false);
  // The keys were valid before the reset, which has ended their session too.
  expect((await graphQL(keys, ME)).body.errors[0].extensions.code).toBe('UNAUTHENTICATED');
});
