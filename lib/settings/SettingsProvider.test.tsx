import { act, cleanup, render, screen } from '@testing-library/react';
import { HttpError } from 'lib/http';
import { getSessionKey, setCookie, storeSession } from 'lib/session/keys';
import { reload } from 'lib/session/reload';
import { useEffect } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type SettingsContextValue, useSettings } from './SettingsContext';
import { SettingsProvider } from './SettingsProvider';

type PendingRequest = { resolve: (document: unknown) => void; reject: (failure: Error) => void };

/** One entry for each request that the server has received. */
const requests: PendingRequest[] = [];

vi.mock('lib/session/reload', () => ({ reload: vi.fn() }));
vi.mock('lib/http', async (importOriginal) => ({
  ...(await importOriginal<typeof import('lib/http')>()),
  createHttpClient: () => ({
    get: () => new Promise((resolve, reject) => requests.push({ resolve, reject })),
  }),
}));

const FAILED = 'Loading of app settings has failed.';
const document = (app_name: string, user_settings: unknown = []) => ({
  app_settings: { app_name },
  user_settings,
});

let context: SettingsContextValue;
const mounts = vi.fn();
function Child() {
  context = useSettings();
  useEffect(mounts, []);
  return <p>Welcome to {context.settings.app.app_name}</p>;
}

const start = () =>
  render(
    <SettingsProvider>
      <Child />
    </SettingsProvider>,
  );

/** Settles the request with the given index. */
const respond = (request: number, outcome: unknown) =>
  act(async () => {
    if (outcome instanceof Error) requests[request]?.reject(outcome);
    else requests[request]?.resolve(outcome);
  });

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  requests.length = 0;
  vi.mocked(reload).mockClear();
  mounts.mockClear();
});

test.each([
  ['an HTML response', '<html></html>', FAILED],
  ['a 403', new HttpError('', 403), FAILED],
  ['no network', new HttpError('', 0), FAILED],
  ['null app settings', { app_settings: null }, FAILED],
  ['a document without app settings', { error: 'Try later' }, FAILED],
  ['an unknown server', new HttpError('', 404), /try resetting your cache/],
])('%s shows an error and keeps the session', async (_, outcome, message) => {
  setCookie('session_key', 'mine');
  start();
  await respond(0, outcome);
  expect(screen.getByText(message)).toBeTruthy();
  expect(getSessionKey()).toBe('mine');
  expect(reload).not.toHaveBeenCalled();
});

test('any load that times out shows an error, and a late response is still applied', async () => {
  vi.useFakeTimers();
  const wait = () => act(() => void vi.advanceTimersByTime(60_000));
  start();
  wait();
  expect(screen.getByText(FAILED)).toBeTruthy();
  await respond(0, document('Acme'));
  wait();
  expect(screen.getByText('Welcome to Acme')).toBeTruthy();

  setCookie('session_key', 'new');
  act(() => void context.refetch());
  wait();
  expect(screen.getByText(FAILED)).toBeTruthy();
});

test('a refetch that fails leaves the app open, and is repeated on return', async () => {
  start();
  await respond(0, document('Acme'));
  act(() => void context.refetch());
  await respond(1, new HttpError('', 500));
  expect(screen.getByText('Welcome to Acme')).toBeTruthy();
  expect(mounts).toHaveBeenCalledTimes(1);
  act(() => void window.dispatchEvent(new Event('online')));
  await respond(2, document('Newer'));
  expect(screen.getByText('Welcome to Newer')).toBeTruthy();
});

test('clears a stale session and reloads, but shows an error instead of looping', async () => {
  const startUnknown = () => {
    cleanup();
    start();
    return respond(requests.length - 1, document('Acme'));
  };
  setCookie('session_key', 'of another tab');
  window.sessionStorage.setItem('session_key', 'of this tab');
  await startUnknown();
  await startUnknown();
  expect(getSessionKey()).toBe(false);
  expect(reload).toHaveBeenCalledTimes(2);

  setCookie('session_key', 'dead again');
  await startUnknown();
  expect(screen.getByText(FAILED)).toBeTruthy();
  expect(reload).toHaveBeenCalledTimes(2);
});

test("signing out of a stale session does not sign out another tab's member", async () => {
  setCookie('session_key', 'of another tab');
  window.sessionStorage.setItem('session_key', 'dead');
  window.history.replaceState(null, '', '/logout');
  start();
  await respond(0, document('Acme'));
  expect(mounts).not.toHaveBeenCalled();
  expect([window.location.pathname, getSessionKey()]).toEqual(['/', 'of another tab']);
  expect(reload).toHaveBeenCalledOnce();
});

test('a stale session gives way to the one that a sign-in page has left in cookies', async () => {
  storeSession({ session_key: 'dead', shared_key: 'dead-shared' });
  for (const cookie of ['session_key=new', 'shared_key=new-shared']) {
    // biome-ignore lint/suspicious/noDocumentCookie: simulates a cookie set by the server
    window.document.cookie = cookie;
  }
  start();
  await respond(0, document('Acme'));
  expect(getSessionKey()).toBe('new');
  expect(reload).toHaveBeenCalledOnce();
});

test('the newest load wins, and the children stay mounted', async () => {
  start();
  await respond(0, document('Acme'));
  const older = context.refetch();
  const newer = context.refetch();
  await respond(2, document('Newer'));
  await respond(1, document('Older'));
  await Promise.all([older, newer]);
  expect(screen.getByText('Welcome to Newer')).toBeTruthy();
  expect(mounts).toHaveBeenCalledTimes(1);
});

test('refetches if the session changed while the request was in flight', async () => {
  start();
  setCookie('session_key', 'new');
  await respond(0, document('Signed out'));
  expect(reload).not.toHaveBeenCalled();
  await respond(1, document('Signed in', { user_id: 1 }));
  expect(screen.getByText('Welcome to Signed in')).toBeTruthy();
  expect(context.settings.isAuthenticatedVersion).toBe(true);
});

test('a branding preview lasts until it is reverted or new settings load', async () => {
  start();
  await respond(0, document('Acme'));
  const primary = () => context.settings.theme.color.primary;
  const colors = {
    primaryColor: '#112233',
    customNeutralPalette: context.settings.theme.color.neutral,
  };

  act(() => context.setPreviewSettings(colors));
  expect([primary(), context.isPreview]).toEqual(['#112233', true]);
  act(() => context.revertPreview());
  expect([primary(), context.isPreview]).toEqual(['#9e3c84', false]);
  expect([context.revertToggle, context.exitToggle]).toEqual([1, 0]);

  act(() => context.setPreviewSettings(colors));
  act(() => void context.refetch());
  await respond(1, document('Acme'));
  expect([primary(), context.isPreview]).toEqual(['#9e3c84', true]);
});
