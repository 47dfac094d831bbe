import { expect, it } from 'vitest';
import { changeToasts, onScreen, type ToastChange, type ToastQueue } from './toastQueue';

/** Twelve toasts, two under each key: "a" "a" "b" "b" and so on. The last key waits. */
const full = [...'aabbccddeeff'].reduce<ToastQueue>(
  (queue, key, id) => changeToasts(queue, { type: 'enqueue', toast: { id, key, message: '' } }),
  [],
);

/** Those on screen, in capitals while they leave, then those that wait. */
const shape = (queue: ToastQueue) => {
  const letters = queue.map(({ key, leaving }) => (leaving ? key.toUpperCase() : key)).join('');
  const shown = onScreen(queue).length;
  return `${letters.slice(0, shown)} ${letters.slice(shown)}`;
};

it.each<[string, ToastChange[], string]>([
  ['keeps the eleventh waiting', [], 'aabbccddee ff'],
  ['closes all under a key', [{ type: 'close', key: 'b' }], 'aaBBccddee ff'],
  ['drops those that wait under it', [{ type: 'close', key: 'f' }], 'aabbccddee '],
  ['closes what is on screen, not what waits', [{ type: 'close' }], 'AABBCCDDEE ff'],
  ['times out one of two twins', [{ type: 'timedOut', id: 0 }], 'Aabbccddee ff'],
  ['shows the next in the queue', [{ type: 'gone', id: 0 }], 'abbccddeef f'],
])('%s', (_case, changes, expected) => {
  expect(shape(changes.reduce(changeToasts, full))).toBe(expected);
});
