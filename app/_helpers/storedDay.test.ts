import { afterEach, expect, test, vi } from 'vitest';
import { formatStoredDay, noonOf } from './storedDay';

afterEach(() => void vi.unstubAllEnvs());

const READERS = ['Pacific/Honolulu', 'UTC', 'Pacific/Auckland', 'Pacific/Kiritimati'];

test.each([
  ['Pacific/Honolulu', '01/15/2024'],
  ['America/New_York', '01/15/2024'],
  ['UTC', '01/15/2024'],
  ['Europe/Berlin', '01/15/2024'],
  ['Asia/Singapore', '01/15/2024'],
  ['Pacific/Auckland', '01/15/2024'],
  ['Pacific/Chatham', '01/15/2024'],
  // The same moments as noon in Hawaii on the 14th, and in Auckland on the 16th.
  ['Pacific/Kiritimati', '01/14/2024'],
  ['Pacific/Pago_Pago', '01/16/2024'],
])('everybody reads 15 January, chosen in %s, as %s', (author, shown) => {
  vi.stubEnv('TZ', author);
  const noon = noonOf(new Date(2024, 0, 15, 23, 59));
  expect(new Date(noon * 1000).getHours()).toBe(12);
  for (const reader of READERS) {
    vi.stubEnv('TZ', reader);
    expect(formatStoredDay(noon), reader).toBe(shown);
  }
});

test.each([null, undefined, 0, '', 1e20, 'soon'])('%j is no day', (value) => {
  expect(formatStoredDay(value)).toBe('');
});
