import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { expect, test } from 'vitest';
import { RoomListHeader } from './RoomListHeader';

/** Open to everybody, and jun is not in it. */
const TOWN_SHOP = 4;

const button = (name: string) => screen.findByRole('button', { name });

test('joining a room shows the follow button, and a failed join can be retried', async () => {
  const { control, client } = await renderAs(
    'jun',
    <RoomListHeader roomId={`${TOWN_SHOP}`} roomName="Town shop" subscribed={false} />,
  );
  const homefeedRooms = async (fetchPolicy: 'cache-only' | 'network-only') =>
    (await client.query({ query: GET_USER, fetchPolicy })).data?.getMySettings.homefeedRoomIds;
  control.delay('JoinRoom', 50);
  control.fail('JoinRoom');
  fireEvent.click(await button('Join'));
  await button('Follow');
  fireEvent.click(await button('Join'));
  await button('Follow');

  const variables = { roomId: TOWN_SHOP };
  await waitFor(async () => {
    const { data } = await client.query({
      query: GET_ROOM,
      variables,
      fetchPolicy: 'network-only',
    });
    expect(data?.getRoom.isMember).toBe(true);
  });
  // The server may have applied the change before its response reaches the cache.
  await waitFor(async () => expect(await homefeedRooms('cache-only')).toContain(TOWN_SHOP));
  const shown = await homefeedRooms('cache-only');
  expect(new Set(await homefeedRooms('network-only'))).toEqual(new Set(shown));
});
