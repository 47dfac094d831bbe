import { expect, test, vi } from 'vitest';
import { formatTime, getDefaultTimeSettings, todayAt } from './schedule';

test.each([
  ['12:30 AM', 0, 30],
  ['09:05 AM', 9, 5],
  ['12:00 PM', 12, 0],
  ['01:45 PM', 13, 45],
])('%s is read and written', (time, hour, minute) => {
  const date = todayAt(time);
  expect([date.getHours(), date.getMinutes()]).toEqual([hour, minute]);
  expect(date.toDateString()).toBe(new Date().toDateString());
  expect(formatTime(date)).toBe(time);
});

test.each([
  [22, 7, '10:00 PM'],
  [0, 52, '12:45 AM'],
  [9, 30, '09:30 AM'],
])('a newsletter created at %i:%i is due at %s', (hour, minute, time) => {
  vi.useFakeTimers({ now: new Date(2026, 0, 7, hour, minute, 40) });
  expect(getDefaultTimeSettings()).toMatchObject({ time, dayOfWeek: 'WE', frequency: 'weekly' });
});
