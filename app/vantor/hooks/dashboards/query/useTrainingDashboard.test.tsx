import { act } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useTrainingDashboard } from './useTrainingDashboard';

test.each([
  ['courses', { name: 'New here? Start here', trainingDashboard: expect.anything() }],
  ['learners', { displayName: 'Jun Hoshino', trainingDashboard: expect.anything() }],
] as const)('the list of %s comes as JSON, filtered', async (type, expected) => {
  const { result } = await renderHookAs('ada', () => useTrainingDashboard({ type }));
  const [searchValue] = Object.values(expected);
  await act(() => result.current.getTrainingDashboard({ searchValue: String(searchValue) }));
  expect(result.current.data?.items).toMatchObject([expected]);
});
