import { expect, test, vi } from 'vitest';
import { oneAtATime } from './oneAtATime';

test('calls during a load trigger one more load, even after a failure', async () => {
  const load = vi.fn().mockRejectedValueOnce(new Error('Cut')).mockResolvedValue({});
  const reload = oneAtATime(load);
  const burst = Promise.all([reload(), reload(), reload()]);
  expect(load).toHaveBeenCalledTimes(1);
  await burst;
  expect(load).toHaveBeenCalledTimes(2);
  await reload();
  expect(load).toHaveBeenCalledTimes(3);
});
