/*
 * Runs the native hooks, the error page and the storage migration against a fake phone that
 * records each bridge call. The tests fire device events or advance the fake clock, then count the
 * recorded calls by name. Storage is cleared and the phone replaced before each test, so no calls
 * or settings carry over.
 */
import { act, render, renderHook } from '@testing-library/react';
import { SnackbarContext } from 'app/_components/ToastNotifications/useSnackbar';
import { setMainDomain } from 'app/_helpers/auth/utils';
import { ErrorPage } from 'lib/ui';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeBridge, installFakeBridge } from '../../e2e/fakeBridge';
import { checkAndFixQuib2Storage } from './checkAndFixQuib2Storage';
import { useInitializeNative } from './useInitializeNative';
import { useManualUpdate } from './useManualUpdate';
import { useUpdateNativeStatusBar } from './useUpdateNativeStatusBar';

let phone: FakeBridge;
/**
 * A recorded call is an array with the bridge method's name first and its argument after it.
 */
const called = (name: string) => phone.calls.filter((call) => call[0] === name).length;

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  // With `late`, the device isn't ready until a test calls `phone.ready()`.
  phone = installFakeBridge({ late: true });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
test('initialises on deviceready and hides the splash screen once the app has mounted', () => {
  renderHook(useInitializeNative);
  expect(called('updates.notifyReady')).toBe(0);
  phone.ready();
  expect(called('updates.notifyReady')).toBe(1);
  expect(called('splashScreen.hide')).toBe(0);
  phone.fire('finishedMainAppInit');
  expect(called('splashScreen.hide')).toBe(1);
});

test('hides the splash screen after a timeout if the app never mounts', () => {
  renderHook(useInitializeNative);
  // Neither `deviceready` nor `finishedMainAppInit` is fired here, so only the timer can hide the
  // splash screen.
  vi.advanceTimersByTime(30_000);
  expect(called('splashScreen.hide')).toBe(1);
});

test('the error page hides the splash screen', () => {
  render(<ErrorPage />);
  expect(called('splashScreen.hide')).toBe(1);
});

test('a sign-out in the shell forgets the chosen server', () => {
  setMainDomain('acme.example');
  renderHook(useInitializeNative);
  phone.fire('logout');
  expect(localStorage.getItem('main_domain')).toBeNull();
});

test('checks for updates two minutes after the last resume, unless auto-update is off', () => {
  renderHook(useInitializeNative);
  vi.advanceTimersByTime(60_000);
  phone.fire('resume');
  // This is 179,999 ms after the mount but 119,999 ms after the resume. A timer that still counted
  // from the mount would have fired already, so the resume must have restarted the wait.
  vi.advanceTimersByTime(119_999);
  expect(called('updates.sync')).toBe(0);
  vi.advanceTimersByTime(1);
  expect(called('updates.sync')).toBe(1);
  // The setting is stored as JSON, hence the inner quotes. The count below must then stay at 1.
  localStorage.setItem('autoUpdate', '"false"');
  phone.fire('resume');
  vi.advanceTimersByTime(120_000);
  expect(called('updates.sync')).toBe(1);
});

test('a failed update is reported once and does not block the next one', () => {
  const toasts = { enqueueSnackbar: vi.fn(() => ''), closeSnackbar: vi.fn() };
  const { result } = renderHook(useManualUpdate, {
    wrapper: ({ children }) => <SnackbarContext value={toasts}>{children}</SnackbarContext>,
  });
  result.current(true);
  // One failed update reaches both callbacks, which must lead to a single report.
  phone.update.onStatus?.('error');
  phone.update.onFailure?.(new Error());
  // Two in all: the backdrop and one error message. A second report would make it three.
  expect(toasts.enqueueSnackbar).toHaveBeenCalledTimes(2);
  expect(toasts.closeSnackbar).toHaveBeenCalledWith('showBackdrop');
  result.current(true);
  phone.update.onStatus?.('upToDate');
  vi.advanceTimersByTime(1000);
  // Both attempts synced, but only the one that succeeded restarted the app.
  expect([called('updates.sync'), called('updates.restartApp')]).toEqual([2, 1]);
});

test.each([
  ['#000080', 'light'],
  ['rgb(255, 255, 255)', 'default'],
])('the status bar on %s has %s text and does not overlay the web view', (color, style) => {
  const { result } = renderHook(useUpdateNativeStatusBar);
  act(() => result.current.updateNativeStatusBar({ color }));
  // Compares the first argument of each bridge call, so the number and order of the calls matter
  // too. The last may be any string.
  expect(phone.calls.map(([, value]) => value)).toEqual([true, false, style, expect.any(String)]);
});

test('migrates the storage of the legacy app and leaves malformed values alone', () => {
  localStorage.setItem('quibMainUrl', '"old.example"');
  localStorage.setItem('shared_key', '"abc"');
  localStorage.setItem('session_key', 'plain');
  sessionStorage.setItem('_HEADERS', '{}');
  checkAndFixQuib2Storage();
  // The whole storage is compared, so the test also fails if the old server key is left behind.
  expect({ ...localStorage }).toEqual({
    main_domain: 'https://old.example',
    shared_key: 'abc',
    session_key: 'plain',
  });
  expect(sessionStorage.getItem('_HEADERS')).toBeNull();
  // Contains a quote but isn't valid JSON, so parsing fails and the value must stay as it was.
  localStorage.setItem('shared_key', '"broken');
  checkAndFixQuib2Storage();
  expect(localStorage.getItem('shared_key')).toBe('"broken');
});
