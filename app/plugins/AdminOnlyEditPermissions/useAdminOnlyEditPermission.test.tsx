import { waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useAdminOnlyEditPermission } from './useAdminOnlyEditPermission';

test.each([
  ['a listed member', 'jun', true],
  ['a super administrator', 'ada', true],
  ['an app administrator who is not listed', 'tomasz', false],
])('with a list of editors, may %s edit?', async (_, username, expected) => {
  const { control, renderHook } = await signInAs(username);
  control.addPlugin('AdminOnlyEditPermissions', ['jun']);
  const { result } = renderHook(() => useAdminOnlyEditPermission());
  await waitFor(() => expect(result.current.adminOnlyACL).toBe(expected));
});
