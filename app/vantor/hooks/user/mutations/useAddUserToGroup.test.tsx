import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { GET_GROUP_MEMBERS } from 'app/vantor/gql/src/groups/query/getGroupMembers';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { expect, test } from 'vitest';
import { useAddUserToGroup } from './useAddUserToGroup';
import { useRemoveUserFromGroup } from './useRemoveUserFromGroup';

test("a group's cached members follow accepted changes, and not refused ones", async () => {
  const [userId, groupId] = [1, 3];
  const variables = { input: { groupId, searchValue: '' } };
  const { result, control } = await renderHookAs('ada', () => ({
    ids: useQuery(GET_GROUP_MEMBERS, { variables }).data?.getGroupMembers.members.map(
      ({ id }) => id,
    ),
    ...useAddUserToGroup({ userId }),
    ...useRemoveUserFromGroup({ userId, groupId }),
  }));
  await waitFor(() => expect(result.current.ids).toBeDefined());
  const before = result.current.ids ?? [];
  const add = () =>
    result.current.addUserToGroup(groupId, { id: userId, displayName: 'Ada', alias: 'ada' });

  control.fail('AddUserToGroup');
  await act(() => expect(add()).rejects.toThrow());
  await waitFor(() => expect(result.current.ids).toEqual(before));

  await act(add);
  await waitFor(() => expect(result.current.ids).toEqual([userId, ...before]));

  await act(() => result.current.removeUserFromGroup({ fromGroups: true }));
  await waitFor(() => expect(result.current.ids).toEqual(before));
});
