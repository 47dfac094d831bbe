/*
 * Tests the GraphQL client against a real platform started afresh for each test, above all what
 * happens to its socket, cache and pending requests when the session changes. The helpers sign
 * members in, send a notification and watch for it, while `control` holds, counts and breaks
 * things on the server's side. A request is typically held first, the session changed next and the
 * answer released last, so the order of these steps is what each test depends on.
 */
import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { setCookie } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { NOTIFY_USER_IS_ONLINE } from 'app/vantor/gql/src/users/mutation/notifyUserIsOnline';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { USER_ONLINE_NOTIFICATION } from 'app/vantor/gql/src/users/subscription/userOnlineNotification';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { createPlatform, type Platform, type PlatformControl } from 'platform/server';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type GraphqlClient, getClient } from './client';

const ADA = 1;
const appId = 1;

let platform: Platform;
let control: PlatformControl;
let graphql: GraphqlClient;

beforeEach(async () => {
  platform = await createPlatform({ control: true });
  if (!platform.control) throw new Error('The platform gives no control');
  control = platform.control;
  // Created before anyone signs in, and kept when a test switches members, so one client lives
  // through several sessions.
  graphql = await getClient({ app_name: 'Test', quibp_id: appId, graphql_server: platform.url });
});
afterEach(async () => {
  // Stopping comes first, because it closes the client's socket links while their server is still
  // there.
  graphql.stop();
  await platform.close();
});

/**
 * Fetches new keys without telling the client, unlike `signIn`, which also announces the session
 * change. The demo members' passwords equal their usernames.
 */
async function keysOf(username: string) {
  const response = await fetch(`${platform.url}/login.json`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ username, password: username }),
  });
  return (await response.json()).auth_info;
}
const signIn = async (username: string) => sessionChanged(await keysOf(username));

/**
 * Goes over the socket by default. A test passes `useWS: false` to send it over HTTP instead.
 */
const notify = (context = { useWS: true }) =>
  graphql.client.mutate({
    mutation: NOTIFY_USER_IS_ONLINE,
    variables: { appId, userId: ADA },
    context,
  });

function watchAda() {
  const events: unknown[] = [];
  // The caller must read `ended` from this object later on, since a destructured copy would stay
  // false.
  const state = { events, ended: false };
  graphql.client
    .subscribe({ query: USER_ONLINE_NOTIFICATION, variables: { appId, userId: ADA } })
    .subscribe({
      next: ({ data }) => events.push(data?.userOnlineNotification.type),
      complete: () => {
        state.ended = true;
      },
    });
  return state;
}

test('live operations share a socket, which reconnects with the current session keys', async () => {
  await signIn('ada');
  const { events } = watchAda();
  // The subscription must have reached the server before the notification is sent, or the event
  // could go out with nobody listening.
  await waitFor(() => expect(control.calls('UserOnlineNotification')).toHaveLength(1));
  await notify();
  await waitFor(() => expect(events).toEqual(['checkIn']));
  expect(control.calls('NotifyUserIsOnline')[0]?.transport).toBe('socket');

  const { session_key, shared_key } = await keysOf('ada');
  // Only the cookies change here. Calling `signIn` would end the session and complete the
  // subscription, so there would be nothing left to reconnect.
  setCookie('session_key', session_key);
  setCookie('shared_key', shared_key);
  control.dropSockets();
  await waitFor(() => expect(control.calls('UserOnlineNotification')).toHaveLength(2));
  expect(control.calls('UserOnlineNotification')[1]?.headers).toMatchObject({
    'x-ostel-session-key': session_key,
  });
  await notify();
  await waitFor(() => expect(events.length).toBeGreaterThan(1));
});

test('no session data leaks to the next member', async () => {
  await signIn('ada');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={graphql.client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useQuery(GET_USER), { wrapper });
  await waitFor(() => expect(result.current.data?.getMySettings.id).toBe(ADA));
  const presence = watchAda();
  await waitFor(() => expect(control.calls('UserOnlineNotification')).toHaveLength(1));
  const release = control.hold('GetMySettings');
  // The catch is attached at once, because the request is dropped during the coming sign-in,
  // before anything awaits it.
  const late = result.current.refetch().catch(() => 'dropped');
  await waitFor(() => expect(control.calls('GetMySettings')).toHaveLength(2));

  await signIn('jun');
  // Released only after the second sign-in, so the first member's answer would arrive in the next
  // member's session.
  release();
  expect(presence.ended).toBe(true);
  expect(graphql.client.extract()).toEqual({});
  expect(await late).toBe('dropped');
  // The previous member's screens are still mounted at this point and must not refetch.
  expect(control.calls('GetMySettings')).toHaveLength(2);

  const { data } = await graphql.client.query({ query: GET_USER });
  expect(data?.getMySettings.username).toBe('jun');
  await notify();
  const [first] = control.calls('UserOnlineNotification');
  const [last] = control.calls('NotifyUserIsOnline');
  // The subscription carried Ada's key and the notification must carry Jun's, which shows that the
  // old socket's credentials weren't reused.
  expect(last?.headers['x-ostel-session-key']).not.toBe(first?.headers['x-ostel-session-key']);
});

test('an expired session redirects to sign-out once, and never the next member', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.stubGlobal('deviceBridge', { platform: 'ios' });
  const push = vi.spyOn(history, 'push');
  await signIn('ada');
  const release = control.hold('NotifyUserIsOnline');
  const late = notify({ useWS: false });
  await waitFor(() => expect(control.calls('NotifyUserIsOnline')).toHaveLength(1));
  // Ada's keys expire while her request is held, and Jun signs in afterwards with valid ones. The
  // refusal that follows therefore concerns a session that is already over, and must not redirect.
  control.expireSessions();
  await signIn('jun');
  release();
  await expect(late).rejects.toThrow();
  expect(push).not.toHaveBeenCalled();

  control.expireSessions();
  // Bypasses the cache, since a cached user would hide that the server refuses the session.
  const fetchUser = () => graphql.client.query({ query: GET_USER, fetchPolicy: 'network-only' });
  await expect(fetchUser()).rejects.toThrow();
  await expect(fetchUser()).rejects.toThrow();
  // Two queries were refused, yet the list holds a single redirect. Comparing all calls also rules
  // out a late one from Ada's request.
  expect(push.mock.calls).toEqual([['/logout']]);
  vi.unstubAllGlobals();
});
