/*
 * Checks two ways in which somebody might gain another person's rights: by joining with an address
 * they haven't proven, and by acting as a member or resetting that member's password. Each case
 * starts a platform and talks to it over HTTP through the helpers that start returns. Its signIn
 * trades a name and password for session keys and adds them to later calls.
 */
import { expect, onTestFinished, test } from 'vitest';
import { createPlatform } from '../server';

const JOIN = '/plugincore/index.php/plugins/zzz_test_playground/public_user_create.json';
const [PRIYA, SUPPORT] = [5, 6];

async function start() {
  const { url, control, close } = await createPlatform({ control: true });
  // Registered before the first request, so the server is closed even when an assertion fails.
  onTestFinished(close);
  // A body makes the call a POST; without one, JSON.stringify gives undefined and fetch sends a
  // plain GET.
  const call = (path: string, json?: unknown, keys?: object) =>
    fetch(url + path, {
      method: json ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', ...keys },
      body: JSON.stringify(json),
    });
  // The password defaults to the user name, which the existing members used here have as theirs.
  async function signIn(username: string, password = username) {
    const { auth_info } = await (await call('/login.json', { username, password })).json();
    const keys = {
      'x-ostel-session-key': auth_info.session_key,
      'x-ostel-shared-key': auth_info.shared_key,
    };
    return {
      get: (path: string) => call(path, undefined, keys),
      run: async (query: string) => (await call('/graphql', { query }, keys)).json(),
    };
  }
  return { call, signIn, control };
}

test.each([
  ['unverified', false],
  ['verified', true],
])('an invitation reaches a newcomer with that address only if proven: %s', async (_, verifies) => {
  const { call, signIn, control } = await start();
  const email = 'kim@else.example';
  await call(JOIN, { email, pw1: 'heather', pw2: 'heather' });
  const newcomer = await signIn(email, 'heather');
  if (verifies) await fetch(String(control?.linkMailedTo(email)));

  const roomId = control?.room('Town shop').id;
  const invited = await (await signIn('ada')).run(`mutation { sendUserInvites(input: {
    inviteUsers: [{ email: "${email}", isRoomOwner: true }], roomIds: [${roomId}], groupIds: []
  }) }`);
  expect(invited.errors).toBeUndefined();
  const { data } = await newcomer.run('{ getMySettings { roomsIdsAdminOf } }');
  expect(data.getMySettings.roomsIdsAdminOf).toEqual(verifies ? [roomId] : []);
});

/** Priya has the level of Tomasz, but manages the account of a super administrator. */
test.each([
  ['tomasz', PRIYA, false],
  ['ada', PRIYA, true],
  ['ada', SUPPORT, false],
])('%s gets into account %i: %s', async (username, userId, isAllowed) => {
  const { get, run } = await (await start()).signIn(username);
  expect((await get(`/su/${userId}/sessions/0.json`)).ok).toBe(isAllowed);
  // Sent with the caller's own keys, not with those of the account entered above.
  const { errors } = await run(
    `mutation { resetUserPassword(input: { userId: ${userId}, password: "heather" }) }`,
  );
  expect(errors?.[0].extensions.code).toBe(isAllowed ? undefined : 'FORBIDDEN');
});
