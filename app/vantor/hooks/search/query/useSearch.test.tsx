import { waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useSearch } from './useSearch';

test('follows the text, and answers an earlier text from the cache', async () => {
  const { control, result, rerender } = await renderHookAs(
    'ada',
    (searchText: string) => useSearch({ type: 'user', searchText }),
    { initialProps: 'hoshino' },
  );
  const found = () => result.current.data.map(({ typeSpecificProps }) => typeSpecificProps?.id);
  await waitFor(() => expect(found()).toEqual([4]));
  rerender('okonkwo');
  await waitFor(() => expect(found()).toEqual([1]));
  rerender('hoshino');
  await waitFor(() => expect(found()).toEqual([4]));
  expect(control.calls('SearchWithPagination')).toHaveLength(2);
});
