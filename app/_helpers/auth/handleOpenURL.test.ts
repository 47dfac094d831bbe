import { renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeBridge, installFakeBridge } from '../../../e2e/fakeBridge';
import type { LaunchListener } from './handleOpenURL';
import { takeStoredLaunchUrl } from './storedLaunchUrl';
import { useHandleOpenURL } from './useHandleOpenUrl';
import {
  clearAllAuthCookies,
  getMainDomain,
  getSessionKey,
  setCookie,
  setMainDomain,
} from './utils';

const home = 'https://acme.example';
let phone: FakeBridge;
let app: LaunchListener;

const launch = async (url: string) => {
  phone.launch(`combrivellconnect://${url}`);
  await vi.runAllTimersAsync();
};
const opened = () =>
  phone.calls.filter(([name]) => name === 'inAppBrowser.open').map(([, url]) => url);

function signIn() {
  setCookie('session_key', 'mine');
  setCookie('shared_key', 'mine-shared');
}

beforeEach(() => {
  vi.useFakeTimers();
  phone = installFakeBridge();
  clearAllAuthCookies();
  setMainDomain(home);
  app = { history: { push: vi.fn() }, setLoggedIn: vi.fn(), confirmSwitch: vi.fn() };
  renderHook(() => useHandleOpenURL(app));
});
test('signed out, a launch with keys signs in on its server and opens its screen', async () => {
  await launch('post/5?session_key=a&shared_key=b&quibMainUrl=other.example');
  expect([getSessionKey(), getMainDomain()]).toEqual(['a', 'https://other.example']);
  expect(app.setLoggedIn).toHaveBeenCalledWith(true);
  expect(app.history?.push).toHaveBeenCalledWith('/post/5');
  expect(app.confirmSwitch).not.toHaveBeenCalled();
});

test('signed in, a launch with no keys or the current keys just opens its screen', async () => {
  signIn();
  await launch('post/5?quibMainUrl=evil.example');
  await launch('post/6?session_key=mine&shared_key=mine-shared');
  expect(vi.mocked(app.history?.push)?.mock.calls).toEqual([['/post/5'], ['/post/6']]);
  expect(getMainDomain()).toBe(home);
});

test('signed in, switching sessions needs confirmation and reloads the app', async () => {
  signIn();
  setCookie('original_shared_key', 'of an administrator');
  const url = 'post/5?session_key=a&shared_key=b&quibMainUrl=other.example';
  await launch(url);
  expect(app.confirmSwitch).toHaveBeenCalledWith('other.example');
  expect([getSessionKey(), getMainDomain()]).toEqual(['mine', home]);

  phone.calls.length = 0;
  vi.mocked(app.confirmSwitch)?.mockResolvedValue(true);
  delete window.deviceBridge?.device; // so there is no push registration to remove on the server
  await launch(url);
  expect([getSessionKey(), getMainDomain()]).toEqual(['a', 'https://other.example']);
  expect(localStorage.getItem('original_shared_key')).toBeNull();
  expect(phone.calls.map(([name]) => name)).toContain('splashScreen.show');
  expect(takeStoredLaunchUrl()).toBe('combrivellconnect://post/5');
  expect(takeStoredLaunchUrl()).toBeNull();
});

test('a waiting sign-in screen gets the result, even if the app subscribes later', async () => {
  const screen = { setWait: vi.fn(), setResponse: vi.fn(), setError: vi.fn() };
  const { unmount } = renderHook(() => useHandleOpenURL(screen));
  renderHook(() => useHandleOpenURL(app));
  await launch('?error_msg=No+access');
  expect(screen.setError).toHaveBeenCalledWith(new Error('No access'));
  await launch('?session_key=a&shared_key=b');
  expect(screen.setWait).toHaveBeenCalledWith(false);
  expect(screen.setResponse).toHaveBeenCalledWith({ success: true });
  expect(app.history?.push).not.toHaveBeenCalled();
  unmount();
  await launch('home');
  expect(app.history?.push).toHaveBeenCalledWith('/home');
});

test('SSO redirects only to web URLs, and only own servers get the shared key', async () => {
  signIn();
  const hostile = [
    'javascript:alert(1)',
    'intent://pay#Intent;scheme=bank;end',
    'file:///etc/hosts',
  ];
  for (const target of [
    `${home}/a?b=1`,
    `${home}.evil.example/`,
    'http://acme.example/',
    ...hostile,
  ]) {
    await launch(`home?tmpSsoRedirect=${encodeURIComponent(target)}`);
  }
  expect(opened()).toEqual([
    `${home}/a?b=1&shared_key=mine-shared`,
    `${home}.evil.example/`,
    'http://acme.example/',
  ]);
});
