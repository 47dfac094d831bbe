/*
 * Checks recovery from the error page in the phone app: a click on "Login" must remove the session
 * key and reload once.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { getSessionKey, setCookie } from 'lib/session/keys';
import { reload } from 'lib/session/reload';
import { expect, test, vi } from 'vitest';
import { ErrorPage } from './ErrorPage';

// Replaced by a mock so that calls can be counted and no page is really reloaded.
vi.mock('lib/session/reload', () => ({ reload: vi.fn() }));

test('in the phone app, "Login" clears the session and reloads', () => {
  vi.stubGlobal('deviceBridge', { platform: 'android' });
  setCookie('session_key', 'mine');
  render(<ErrorPage showReloadButton />);
  fireEvent.click(screen.getByRole('button', { name: 'Login' }));
  expect(getSessionKey()).toBe(false);
  expect(reload).toHaveBeenCalledTimes(1);
});
