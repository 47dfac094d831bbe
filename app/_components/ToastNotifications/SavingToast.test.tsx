import { act, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { flushSync } from 'react-dom';
import { beforeEach, expect, it, vi } from 'vitest';
import { SavingToast } from './SavingToast';
import { SnackbarProvider } from './SnackbarProvider';

beforeEach(() => void vi.useFakeTimers());
const page = (toast?: string) => (
  <SnackbarProvider>{toast && <SavingToast message={toast} />}</SnackbarProvider>
);
const isBlocked = () => !fireKey();

it('blocks the page before a second click can arrive', () => {
  const { rerender } = renderThemed(page());
  // Assert inside `act`, before it flushes React's deferred work.
  act(() => {
    flushSync(() => rerender(page('Saving')));
    expect(isBlocked()).toBe(true);
  });
});

it('goes on blocking the page when its message changes in mid-save', () => {
  const { rerender } = renderThemed(page('Saving'));
  rerender(page('Nearly there'));
  act(() => vi.advanceTimersByTime(10_000));
  expect(screen.getAllByRole('status').map(({ textContent }) => textContent)).toEqual([
    'Nearly there',
  ]);
  expect(isBlocked()).toBe(true);
  rerender(page());
  act(() => vi.advanceTimersByTime(101));
  expect(screen.queryByRole('status')).toBeNull();
  expect(isBlocked()).toBe(false);
});

/** Whether a key press reaches the page. */
function fireKey() {
  return document.body.dispatchEvent(
    new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }),
  );
}
