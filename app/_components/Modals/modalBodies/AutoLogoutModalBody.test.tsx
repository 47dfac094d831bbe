import { act, cleanup, screen } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderThemed } from 'app/testing/renderThemed';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import AutoLogoutModalBody from './AutoLogoutModalBody';

const SECOND = 1000;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const open = () => {
  const closeModal = vi.fn();
  renderThemed(<AutoLogoutModalBody closeModal={closeModal} />);
  return closeModal;
};
const tick = () => act(() => vi.advanceTimersByTime(SECOND));

it('signs an idle member out at the 62nd second', () => {
  const push = vi.spyOn(history, 'push').mockResolvedValue();
  const closeModal = open();
  for (let second = 1; second <= 59; second += 1) tick();
  expect(screen.getByRole('timer').textContent).toMatch(/^1 /);
  tick();
  tick();
  expect(closeModal).not.toHaveBeenCalled();
  tick();
  expect(closeModal).toHaveBeenCalledOnce();
  expect(push).toHaveBeenCalledWith('/logout');
});

it('counts the time that a hidden tab has slept', () => {
  open();
  vi.setSystemTime(Date.now() + 40 * SECOND);
  tick();
  expect(screen.getByRole('timer').textContent).toMatch(/^19 /);
});
