import { act, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useTaskDashboard } from './useTaskDashboard';

const GARDEN_JOBS = 4;

test('appends the next page', async () => {
  const { control, renderHook } = await signInAs('arvid');
  for (let count = 0; count < 31; count++) {
    control.colleague('arvid').publishPost({ folderId: GARDEN_JOBS, title: 'Weed' });
  }
  const { result } = renderHook(() =>
    useTaskDashboard({ type: 'createdByMe', filterString: 'q=weed' }),
  );
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  await act(() => result.current.fetchMoreTasks());
  await waitFor(() => expect(result.current.data?.posts).toHaveLength(31));
  expect(result.current.hasMore).toBe(false);
});
