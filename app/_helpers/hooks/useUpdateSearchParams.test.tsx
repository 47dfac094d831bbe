import { act, renderHook } from '@testing-library/react';
import { history, Router } from 'app/_helpers/history';
import { expect, test } from 'vitest';
import { useUpdateSearchParams } from './useUpdateSearchParams';

test('changes accumulate within one event and follow the URL between events', async () => {
  await history.push('/rooms/7?unread=1&q=old#top');
  const { result } = renderHook(useUpdateSearchParams, { wrapper: Router });
  const url = () => history.location.pathname + history.location.search + history.location.hash;

  const { entryNumber } = history;
  await act(async () => {
    result.current.update({ key: 'q', value: 'a & b' });
    result.current.update({ key: 'unread', value: '0' });
  });
  expect(url()).toBe('/rooms/7?q=a+%26+b');
  expect(history.entryNumber).toBe(entryNumber + 1);

  await act(async () => history.push('/rooms/8?q=new&folder=3'));
  await act(async () => result.current.clear(['q']));
  expect(url()).toBe('/rooms/8?q=new');

  // A delayed update can come before React has rendered the post that was just opened.
  await act(async () => {
    await history.push('/rooms/8/posts/1?q=new');
    result.current.update({ key: 'q', value: 'late' });
  });
  expect(url()).toBe('/rooms/8/posts/1?q=late');
});
