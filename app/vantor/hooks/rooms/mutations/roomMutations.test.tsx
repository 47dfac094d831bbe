import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { FORMS } from 'platform/demo/forms';
import { expect, test } from 'vitest';
import { useIsRoomAdmin } from '../query/useIsRoomAdmin';
import { useRoom } from '../query/useRoom';
import { useRooms } from '../query/useRooms';
import { useCreateChatRoom } from './useCreateChatRoom';
import { useCreateRoom } from './useCreateRoom';
import { useDeleteRoom } from './useDeleteRoom';
import { useSetInboundHelpDeskEmail } from './useSetInboundHelpDeskEmail';

const IT_HELP = 13;

test('the creator owns a new room at once, and deleting drops it from the room index', async () => {
  const { result, rerender } = await renderHookAs(
    'jun',
    (roomId: number) => ({
      ...useCreateRoom(),
      ...useDeleteRoom({ roomId }),
      isAdmin: useIsRoomAdmin({ roomId }),
      all: useRooms().data.map(({ id }) => id),
    }),
    { initialProps: 0 },
  );
  const folders = [{ id: 'new', name: 'Talk', form: { id: `form-${FORMS.discussion}` } }];
  const { id } = await act(() =>
    result.current.createRoom({ name: 'Kiln', visibility: 'private', folders }),
  );
  rerender(id);
  await waitFor(() => expect(result.current.isAdmin).toBe(true));
  await waitFor(() => expect(result.current.all).toContain(id));
  await act(() => result.current.deleteRoom());
  await waitFor(() => expect(result.current.all).not.toContain(id));
});

test('a chat counts as created even if the menu cannot be reloaded', async () => {
  const { result, control } = await renderHookAs('jun', useCreateChatRoom);
  control.fail('GetMyMenu');
  const { data } = await act(() => result.current.createChatRoom(false, 'Team', ['1']));
  expect(data?.createChatRoom.name).toBe('Team');
});

test('an inbound address shows before the response, beside the other folders', async () => {
  const { result, control } = await renderHookAs('tomasz', () => {
    const { folders = [] } = useRoom({ roomId: IT_HELP }).data;
    return {
      addresses: folders.map(({ typeSpecificProps }) => typeSpecificProps?.inboundEmail),
      ...useSetInboundHelpDeskEmail({ roomId: IT_HELP, folderId: folders[0]?.id ?? 0 }),
    };
  });
  await waitFor(() => expect(result.current.addresses).toHaveLength(2));
  const release = control.hold('SetInboundHelpDeskEmailAddress');
  act(() => void result.current.setInboundEmail('it@example.org'));
  await waitFor(() => expect(result.current.addresses).toEqual(['it@example.org', undefined]));
  release();
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.addresses).toEqual(['it@example.org', undefined]);
});
