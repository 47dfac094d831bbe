import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { setCookie } from 'lib/session/keys';
import { expect, test, vi } from 'vitest';
import { logout } from './logout';

const end = vi.hoisted(() => vi.fn());
vi.mock('app/_helpers/wirecall', () => ({ getWirecall: () => ({ delete: end }) }));

test('ends both sessions of an administrator who acts as another member', async () => {
  await sessionChanged({ session_key: 'seven', shared_key: 'seven-shared' });
  setCookie('original_session_key', 'admin');
  setCookie('original_shared_key', 'admin-shared');
  end.mockResolvedValueOnce({ logoutUrl: 'https://id.test/out' }).mockResolvedValueOnce({});

  expect(await logout()).toEqual({ success: true, logoutUrl: 'https://id.test/out' });
  expect(end).toHaveBeenCalledTimes(2);
});
