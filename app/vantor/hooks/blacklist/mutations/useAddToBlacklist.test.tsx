import { act, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useBlacklist } from '../query/useBlacklist';
import { useAddToBlacklist } from './useAddToBlacklist';

test('an entry added after the list failed to load brings the others with it', async () => {
  const { control, renderHook } = await signInAs('ada');
  control.fail('GetBlacklist');
  const { result } = renderHook(() => ({ list: useBlacklist(), ...useAddToBlacklist() }));
  await waitFor(() => expect(result.current.list.error).toBeDefined());
  await act(() => result.current.addToBlacklist('@ads.example'));
  await waitFor(() => expect(result.current.list.data).toHaveLength(3));
  expect(result.current.list.data.at(-1)?.text).toBe('@ads.example');
});
