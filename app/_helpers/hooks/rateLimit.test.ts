import { beforeEach, expect, test, vi } from 'vitest';
import { debounce, throttle } from './rateLimit';

beforeEach(() => {
  vi.useFakeTimers();
});
/** Calls at the given times, passing the time, and returns which calls got through and when. */
function run(limit: typeof debounce, options: Parameters<typeof debounce>[2], times: number[]) {
  const passed: string[] = [];
  const start = Date.now();
  const limited = limit(
    (time: number) => passed.push(`${time} at ${Date.now() - start}`),
    100,
    options,
  );
  for (const time of times) setTimeout(limited, time, time);
  vi.runAllTimers();
  return passed;
}

const both = { leading: true, trailing: true };

test.each([
  ['debounce', debounce, undefined, ['60 at 160', '300 at 400']],
  ['debounce', debounce, { leading: true, trailing: false }, ['0 at 0', '300 at 300']],
  ['debounce', debounce, both, ['0 at 0', '60 at 160', '300 at 300']],
  ['throttle', throttle, undefined, ['0 at 0', '300 at 300']],
  ['throttle', throttle, both, ['0 at 0', '60 at 100', '300 at 300']],
])('%s with %3$o', (_, limit, options, passed) => {
  expect(run(limit, options, [0, 50, 60, 300])).toEqual(passed);
});

test('a trailing call starts a new throttle period', () => {
  expect(run(throttle, both, [0, 50, 120, 180])).toEqual(['0 at 0', '50 at 100', '180 at 200']);
});

test('cancel drops the pending call and resets the timer', () => {
  const callback = vi.fn();
  const limited = throttle(callback, 100, both);
  limited('first');
  limited('waiting');
  limited.cancel();
  vi.runAllTimers();
  limited('next');
  expect(callback.mock.calls).toEqual([['first'], ['next']]);
});

test('flush runs the pending call immediately, and only once', () => {
  const callback = vi.fn();
  const limited = debounce(callback, 100);
  limited('typed');
  limited.flush();
  expect(callback.mock.calls).toEqual([['typed']]);
  limited.flush();
  vi.runAllTimers();
  expect(callback).toHaveBeenCalledTimes(1);
});
