/*
 * Mounts the hook with a stubbed `Notification` and clicks the page twice.
 */
import { fireEvent, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useInitializePushNotifications } from './useInitializePushNotifications';

test('a browser is asked for notifications once, within a press', () => {
  const browser = { permission: 'default', requestPermission: vi.fn(async () => 'default') };
  vi.stubGlobal('Notification', browser);
  renderHook(useInitializePushNotifications);
  expect(browser.requestPermission).not.toHaveBeenCalled();
  fireEvent.click(document.body);
  // The stub's permission stays 'default', so only the listener's `once` option prevents a second
  // request.
  fireEvent.click(document.body);
  expect(browser.requestPermission).toHaveBeenCalledOnce();
});
