import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useSubscribeToRoom } from '../rooms/mutations/useSubscribeToRoom';
import { useRoom } from '../rooms/query/useRoom';
import { useAddSubscription } from './mutations/useAddSubscription';
import { useRemoveSubscription } from './mutations/useRemoveSubscription';
import { useSubscriptions } from './query/useSubscriptions';

const userId = 4;
const roomId = 1;

test('an administrator sees and changes a member’s folders, and keeps her own', async () => {
  const { result } = await renderHookAs('ada', () => ({
    hers: useRoom({ roomId }).data,
    his: useSubscriptions({ userId }).data,
    ...useSubscribeToRoom({ roomId }),
    ...useAddSubscription({ userId, type: 'rooms' }),
    ...useRemoveSubscription({ userId, type: 'folders' }),
  }));
  await waitFor(() => expect(result.current.hers.id && result.current.his).toBeTruthy());
  await act(async () => {
    await result.current.subscribeToRoom();
    await result.current.subscribe({ subscription: roomId });
    await result.current.unsubscribe({
      subscriptionId: Number(result.current.hers.folders?.[0]?.id),
    });
  });

  const his = () => result.current.his?.rooms.find(({ id }) => id === roomId);
  await waitFor(() => expect(his()?.folders[0]?.subscribed).toBe(false));
  expect(his()?.isSubscribed).toBe(false);
  expect(result.current.hers.isSubscribed).toBe(true);
});
