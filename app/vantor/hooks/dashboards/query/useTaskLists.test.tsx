import { act, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useTasksCreatedByMe } from './useTaskLists';

const GARDEN_JOBS = 4;

test('a list reopens without old pages, and leaves other lists theirs', async () => {
  const { control, renderHook } = await signInAs('arvid');
  for (let count = 0; count < 31; count++) {
    control.colleague('arvid').publishPost({ folderId: GARDEN_JOBS, title: 'Weed' });
  }
  let skip = false;
  const { result, rerender } = renderHook(() => ({
    reopened: useTasksCreatedByMe({ filterString: 'q=weed', skip }),
    other: useTasksCreatedByMe({ filterString: 'q=wee' }),
  }));
  for (const list of ['reopened', 'other'] as const) {
    await waitFor(() => expect(result.current[list].hasMore).toBe(true));
    await act(() => result.current[list].fetchMore());
    await waitFor(() => expect(result.current[list].data).toHaveLength(31));
  }

  for (skip of [true, false]) rerender();
  await waitFor(() => expect(result.current.reopened.loading).toBe(false));
  await waitFor(() => expect(result.current.reopened.data).toHaveLength(30));
  expect(result.current.other.data).toHaveLength(31);
});
