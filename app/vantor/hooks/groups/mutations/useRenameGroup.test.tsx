import { act } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { GET_GROUPS } from 'app/vantor/gql/src/groups/query/getGroups';
import { expect, test } from 'vitest';
import { useRenameGroup } from './useRenameGroup';

test('a renamed group ends the cached list of all groups', async () => {
  const { result, client } = await renderHookAs('tomasz', () => useRenameGroup({ groupId: 34 }));
  const variables = { input: { searchValue: '' } };
  const groups = async () =>
    (await client.query({ query: GET_GROUPS, variables })).data?.getGroups.groups ?? [];
  const before = await groups();
  expect(before[0]?.id).toBe(34);
  await act(() => result.current.renameGroup({ name: 'Renamed' }));
  const after = await groups();
  expect(after).toHaveLength(before.length);
  expect(after.at(-1)).toMatchObject({ id: 34, name: 'Renamed' });
});
