import { act, renderHook } from '@testing-library/react';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getCookie } from 'app/_helpers/auth/utils';
import { Themed } from 'app/testing/renderThemed';
import { beforeEach, expect, test, vi } from 'vitest';
import { useSwitchBackUser } from './useSwitchBackUser';
import { useSwitchUser } from './useSwitchUser';

const get = vi.hoisted(() => vi.fn());
const reload = vi.hoisted(() => vi.fn());
vi.mock('app/_helpers/wirecall', () => ({ getWirecall: () => ({ get }) }));
vi.mock('lib/session/reload', () => ({ reload }));
vi.mock('app/vantor/hooks/user/query/useUser', () => ({ useUser: () => ({ data: { id: 1 } }) }));

const KEYS = [
  'session_key',
  'shared_key',
  'original_session_key',
  'original_shared_key',
  'original_user_id',
];
const stored = () => KEYS.map((key) => getCookie(key));

beforeEach(async () => {
  vi.useFakeTimers();
  await sessionChanged(null);
  await sessionChanged({ session_key: 'admin', shared_key: 'admin-shared' });
});

test('an administrator switches to two members in turn, then switches back', async () => {
  const { result: to } = renderHook(() => useSwitchUser({ userId: 7 }), { wrapper: Themed });
  const { result: back } = renderHook(() => useSwitchBackUser(), { wrapper: Themed });

  get.mockResolvedValueOnce({ session_key: 'seven', shared_key: 'seven-shared' });
  await act(() => to.current.switchUser());
  expect(stored()).toEqual(['seven', 'seven-shared', 'admin', 'admin-shared', '1']);
  expect(reload).not.toHaveBeenCalled();
  vi.advanceTimersByTime(200);
  expect(reload).toHaveBeenCalledOnce();

  const original = {
    original_session_key: 'root',
    original_shared_key: 'root-shared',
    original_user_id: 9,
  };
  get.mockResolvedValueOnce({ session_key: 'eight', shared_key: 'eight-shared', ...original });
  await act(() => to.current.lazySwitchUser({ userId: 8 }));
  expect(stored()).toEqual(['eight', 'eight-shared', 'root', 'root-shared', '9']);

  get.mockResolvedValueOnce({ session_key: 'root', shared_key: 'root-shared' });
  await act(() => back.current.switchBackUser());
  expect(stored()).toEqual(['root', 'root-shared', false, false, false]);
});

test('an incomplete response is an error and changes no session key', async () => {
  get.mockResolvedValue({ session_key: 'seven' });
  const { result: to } = renderHook(() => useSwitchUser({ userId: 7 }), { wrapper: Themed });
  const { result: back } = renderHook(() => useSwitchBackUser(), { wrapper: Themed });
  await act(() => to.current.switchUser());
  await act(() => back.current.switchBackUser());
  expect(to.current).toMatchObject({
    loading: false,
    error: new Error('The was an error trying to log in as this user.'),
  });
  expect(back.current.error).toBeDefined();
  expect(stored()).toEqual(['admin', 'admin-shared', false, false, false]);
});
