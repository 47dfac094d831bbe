import { act, renderHook, waitFor } from '@testing-library/react';
import { useNativeCameraActions } from 'app/native/useNativeCameraActions';
import { renderHookAs } from 'app/testing/renderAs';
import type { MediaFile } from 'lib/bridge';
import { FORMS } from 'platform/demo/forms';
import { idOf } from 'platform/demo/rooms';
import { expect, onTestFinished, test } from 'vitest';
import { installFakeBridge } from '../../../../../e2e/fakeBridge';
import { getSearchUserEntity } from '../../search/searchEntities';
import { useUserList } from '../../user/query/useUserList';
import { useIsRoomAdmin } from '../query/useIsRoomAdmin';
import { useRoom } from '../query/useRoom';
import { useRoomList } from '../query/useRoomList';
import { useRooms } from '../query/useRooms';
import { useAddMembersToRoom } from './useAddMembersToRoom';
import { useCreateChatRoom } from './useCreateChatRoom';
import { useCreateRoom } from './useCreateRoom';
import { useDeleteRoom } from './useDeleteRoom';
import { useJoinRoom } from './useJoinRoom';
import { useLeaveRoom } from './useLeaveRoom';
import { useRemoveMemberFromRoom } from './useRemoveMemberFromRoom';
import { useSetInboundHelpDeskEmail } from './useSetInboundHelpDeskEmail';
import { useSetMemberAsRoomOwner } from './useSetMemberAsRoomOwner';
import { useSubscribeToFolder } from './useSubscribeToFolder';
import { useUnsubscribeFromRoom } from './useUnsubscribeFromRoom';
import { useUploadRoomBannerImage } from './useUploadRoomBannerImage';

const GLASSWORKS = 3;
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

test('a room enters and leaves the member’s lists of rooms', async () => {
  const { result } = await renderHookAs('mateus', () => ({
    ...useJoinRoom({ roomId: GLASSWORKS }),
    ...useLeaveRoom({ roomId: GLASSWORKS }),
    lists: [
      useRooms('all').data,
      useRooms('publicPrivate').data,
      useRoomList({ userId: idOf('mateus'), type: '' }).roomList ?? [],
    ],
  }));
  const expectListed = (isListed: boolean) =>
    waitFor(() => {
      for (const rooms of result.current.lists) {
        expect(rooms).not.toHaveLength(0);
        expect(rooms.some(({ id }) => id === GLASSWORKS)).toBe(isListed);
      }
    });
  await expectListed(false);
  await act(() => result.current.joinRoom());
  await expectListed(true);
  await act(() => result.current.leaveRoom());
  await expectListed(false);
});

test('picked members join a room', async () => {
  const { result } = await renderHookAs('ada', () => ({
    ...useAddMembersToRoom({ roomId: GLASSWORKS }),
    room: useRoom({ roomId: GLASSWORKS }).data,
  }));
  await waitFor(() => expect(result.current.room.totalMembers).toBeDefined());
  const { totalMembers = 0 } = result.current.room;
  const mateus = getSearchUserEntity({ id: idOf('mateus') });
  await act(() => result.current.addMembersToRoom([mateus]));
  await waitFor(() => expect(result.current.room.totalMembers).toBe(totalMembers + 1));
});

test('the member count follows each of several removals at once', async () => {
  const { result, control } = await renderHookAs('ada', () => ({
    ...useRemoveMemberFromRoom({ roomId: GLASSWORKS }),
    total: useRoom({ roomId: GLASSWORKS }).data.totalMembers,
  }));
  await waitFor(() => expect(result.current.total).toBeDefined());
  const { total = 0 } = result.current;
  const release = control.hold('RemoveMemberFromRoom');
  act(() => {
    for (const name of ['noor', 'minseo']) void result.current.removeMemberFromRoom(idOf(name));
  });
  await waitFor(() => expect(result.current.total).toBe(total - 2));
  release();
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.total).toBe(total - 2);
});

test('each room keeps its own owners, though rooms share the members’ records', async () => {
  const [kwabena, jun] = [idOf('kwabena'), idOf('jun')];
  const ownersAmong = (members: { id: number; isRoomAdmin?: boolean | null }[] = []) =>
    [kwabena, jun].map((id) => members.find((member) => member.id === id)?.isRoomAdmin);
  const { result } = await renderHookAs('kwabena', () => ({
    ...useSetMemberAsRoomOwner({ roomId: GLASSWORKS }),
    list: ownersAmong(useUserList({ id: GLASSWORKS }).userList),
    other: ownersAmong(useUserList({ id: IT_HELP }).userList),
  }));
  await waitFor(() =>
    expect(result.current).toMatchObject({ list: [true, false], other: [false, false] }),
  );
  await act(() => result.current.setMemberAsRoomOwner({ userId: jun, isAdmin: true }));
  await waitFor(() =>
    expect(result.current).toMatchObject({ list: [true, true], other: [false, false] }),
  );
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
  await waitFor(() => expect(result.current.addresses).toHaveLength(3));
  const release = control.hold('SetInboundHelpDeskEmailAddress');
  act(() => void result.current.setInboundEmail('it@example.org'));
  await waitFor(() =>
    expect(result.current.addresses).toEqual(['it@example.org', undefined, undefined]),
  );
  release();
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.addresses).toEqual(['it@example.org', undefined, undefined]);
});

test('a room counts as subscribed once its last folder is', async () => {
  const { result, rerender } = await renderHookAs(
    'tomasz',
    (index: number) => {
      const room = useRoom({ roomId: IT_HELP }).data;
      const folders = room.folders ?? [];
      return {
        flags: [room.isSubscribed, ...folders.map(({ subscribed }) => subscribed)],
        ...useUnsubscribeFromRoom({ roomId: IT_HELP }),
        ...useSubscribeToFolder({ roomId: IT_HELP, folderId: folders[index]?.id ?? 0 }),
      };
    },
    { initialProps: 0 },
  );
  const expectFlags = (...flags: boolean[]) =>
    waitFor(() => expect(result.current.flags).toEqual(flags));
  await expectFlags(true, true, true, true);
  await act(() => result.current.unsubscribeFromRoom());
  await expectFlags(false, false, false, false);
  await act(() => result.current.subscribeToFolder());
  await expectFlags(false, true, false, false);
  for (const index of [1, 2]) {
    rerender(index);
    await act(() => result.current.subscribeToFolder());
  }
  await expectFlags(true, true, true, true);
});

test('a captured photo that cannot be transferred is a failed upload', async () => {
  const { result } = await renderHookAs('tomasz', useUploadRoomBannerImage);
  const phone = installFakeBridge();
  onTestFinished(() => phone.remove());
  const camera = renderHook(useNativeCameraActions).result.current;
  const [photo] = (await camera.capturePhoto()) as [MediaFile];
  window.deviceBridge = {
    ...window.deviceBridge,
    platform: 'ios',
    fileTransfer: { upload: () => Promise.reject({ exception: 'Offline' }) },
  };
  expect(await act(() => result.current.upload(IT_HELP, photo))).toMatch(/could not be/);
  expect(result.current).toMatchObject({ error: true, loading: false });
});
