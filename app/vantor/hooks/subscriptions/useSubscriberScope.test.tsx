import { waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { idOf } from 'platform/demo/rooms';
import { expect, test } from 'vitest';
import { useSubscriptions } from './query/useSubscriptions';

const GLASSWORKS = 3;

test("another member's subscriptions don't overwrite the viewer's own", async () => {
  const { result } = await renderHookAs('ada', () => ({
    own: useRoom({ roomId: GLASSWORKS }).data,
    juns: useSubscriptions({ userId: idOf('jun') }).data?.rooms.find(({ id }) => id === GLASSWORKS),
  }));
  await waitFor(() => {
    expect(result.current.juns).toMatchObject({ isSubscribed: true });
    expect(result.current.own).toMatchObject({ isSubscribed: false });
  });
  expect(result.current.juns?.folders[0]?.subscribed).toBe(true);
  expect(result.current.own.folders?.[0]?.subscribed).toBe(false);
});
