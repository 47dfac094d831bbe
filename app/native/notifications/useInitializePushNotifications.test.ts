import { fireEvent, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useInitializePushNotifications } from './useInitializePushNotifications';

test('a browser that asks only during a press is asked again at the next one', async () => {
  const browser = { permission: 'default', requestPermission: vi.fn(async () => 'default') };
  vi.stubGlobal('Notification', browser);
  renderHook(useInitializePushNotifications);
  await waitFor(() => expect(browser.requestPermission).toHaveBeenCalledOnce());

  browser.requestPermission.mockImplementation(async () => (browser.permission = 'granted'));
  await waitFor(() => {
    fireEvent.click(document.body);
    expect(browser.permission).toBe('granted');
  });
  fireEvent.click(document.body);
  expect(browser.requestPermission).toHaveBeenCalledTimes(2);
});
