/*
 * Drives the detector with fake timers and window events, and compares the whole list of reports,
 * so that a superfluous one fails too. `watch` leaves its detector's `stop` for the hook after
 * each test, since the listeners sit on a window that the tests share.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type ActivityOptions, createActivityDetector } from './activityDetector';

let stop = () => {};

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  stop();
});

function watch(options?: ActivityOptions) {
  const changes: boolean[] = [];
  const detector = createActivityDetector((isIdle) => changes.push(isIdle), options);
  detector.start();
  stop = detector.stop;
  return { changes, detector };
}

const fire = (type: string) => window.dispatchEvent(new Event(type));

test('activity resets the idle timer; a key press ends idleness, a mouse move does not', () => {
  const { changes } = watch();
  vi.advanceTimersByTime(29_000);
  fire('mousemove');
  // 58 seconds have passed, but only 29 since the mouse moved, which is below the default limit of
  // 30.
  vi.advanceTimersByTime(29_000);
  expect(changes).toEqual([false]);
  vi.advanceTimersByTime(1000);
  fire('mousemove');
  expect(changes).toEqual([false, true]);
  fire('keydown');
  expect(changes).toEqual([false, true, false]);
});

test('time that the computer has slept through counts as idle', () => {
  const { changes } = watch({ timeToIdle: 500 });
  // This moves the clock without firing timers, so the mouse move itself must reveal that 501 ms
  // exceed the limit of 500.
  vi.setSystemTime(Date.now() + 501);
  fire('mousemove');
  expect(changes).toEqual([false, true]);
});

test('window blur means idle at once, field blur does not', () => {
  const { changes } = watch();
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  // A field's blur doesn't bubble, so the window would hear it only in the capture phase.
  field.blur();
  expect(changes).toEqual([false]);
  fire('blur');
  expect(changes).toEqual([false, true]);
});

test('empty lists replace the defaults', () => {
  const { changes } = watch({ timeToIdle: 500, inactivityEvents: [], ignoredEventsWhenIdle: [] });
  fire('blur');
  expect(changes).toEqual([false]);
  vi.advanceTimersByTime(500);
  // With no ignored events, even a mouse move ends idleness.
  fire('mousemove');
  expect(changes).toEqual([false, true, false]);
});

test('restarting resets the detector to active; a stopped one reports nothing', () => {
  const { changes, detector } = watch({ timeToIdle: 500 });
  vi.advanceTimersByTime(500);
  detector.start();
  expect(changes).toEqual([false, true, false]);
  detector.stop();
  fire('blur');
  vi.advanceTimersByTime(500);
  expect(changes).toEqual([false, true, false]);
});
