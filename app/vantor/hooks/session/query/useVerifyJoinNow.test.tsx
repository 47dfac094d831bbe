import { act, renderHook } from '@testing-library/react';
import { Themed } from 'app/testing/renderThemed';
import { setMainDomain } from 'lib/session/mainDomain';
import { createPlatform } from 'platform/server';
import { expect, onTestFinished, test } from 'vitest';
import { useVerifyJoinNow } from './useVerifyJoinNow';

test('tells the kinds of account apart, and refuses an unknown name', async () => {
  const platform = await createPlatform();
  onTestFinished(platform.close);
  await setMainDomain(platform.url);
  const { result } = renderHook(useVerifyJoinNow, { wrapper: Themed });
  const verify = (username: string) => act(() => result.current.verifyJoinNow({ username }));

  const kinds = { jun: 'localUser', ingrid: 'ssoUser', E1042: 'unclaimedUser' };
  for (const [username, userType] of Object.entries(kinds)) {
    expect(await verify(username)).toEqual({ success: true, userType });
  }
  await verify('jun&x');
  expect(result.current.error?.message).toBe('Employee ID or Email not registered.');
});
