import { act, screen } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderThemed } from 'app/testing/renderThemed';
import { onActivityElsewhere } from 'lib/session/activityAcrossTabs';
import { MEMBER_ID } from 'lib/session/keys';
import { sessionStore } from 'lib/session/storage';
import { beforeEach, expect, it, vi } from 'vitest';
import AutoLogoutModalBody from './AutoLogoutModalBody';

const SECOND = 1000;

beforeEach(() => void vi.useFakeTimers());
const open = (openedAt = Date.now()) => {
  const closeModal = vi.fn();
  renderThemed(<AutoLogoutModalBody openedAt={openedAt} closeModal={closeModal} />);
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

it('closes for activity in another tab, even if that came before the countdown had loaded', async () => {
  const openedAt = Date.now();
  sessionStore()?.setItem(MEMBER_ID, '12');
  const heard = vi.fn();
  const stop = onActivityElsewhere(heard);
  const otherTab = new BroadcastChannel('activity');
  otherTab.postMessage('12');
  await vi.waitFor(() => expect(heard).toHaveBeenCalled());
  stop();
  otherTab.close();

  expect(open(openedAt)).toHaveBeenCalled();
  tick();
  expect(open()).not.toHaveBeenCalled();
});
