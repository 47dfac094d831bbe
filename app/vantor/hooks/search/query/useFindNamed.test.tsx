import { gql } from '@apollo/client';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useFindNamed } from './useFindNamed';

const INVITE = gql`
  mutation ($roomId: Int!, $members: JSON) {
    addRoomMembers(input: { roomId: $roomId, members: $members }) { cursor { page } }
  }
`;

test('a pasted text finds one member of the room, however it names them', async () => {
  const { client, control, renderHook } = await signInAs('ada');
  const { id: roomId } = control.room('Upper gardens');
  // The guest is called "jun" too.
  const members = [{ id: 'unknown-jun@else.example' }];
  await client.mutate({ mutation: INVITE, variables: { roomId, members } });

  const { result } = renderHook(() => useFindNamed({ type: 'user', roomId }));
  const texts = [
    'MARISOL@tarn-thistle.example',
    ' Jun Hoshino',
    '@marisol',
    '3',
    'jun',
    'Priya Raghunathan',
  ];
  const found = await Promise.all(texts.map((text) => result.current(text)));
  expect(found.map((entity) => entity?.label)).toEqual([
    'Marisol Ibarra',
    'Jun Hoshino',
    'Marisol Ibarra',
    'Marisol Ibarra',
    undefined,
    undefined,
  ]);
});
