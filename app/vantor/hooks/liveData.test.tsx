import { act, screen, waitFor } from '@testing-library/react';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { useReportFirstList } from 'app/_helpers/firstList';
import { signInAs, type TestSession } from 'app/testing/renderAs';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { useAddLinkToFavorites } from './menu/mutations/useAddLinkToFavorites';
import { useMenu } from './menu/query/useMenu';
import { useAllUnreadNotificationCounts } from './notifications/UnreadNotificationsContext/NotificationsContext';
import { UnreadNotificationsContextProvider } from './notifications/UnreadNotificationsContext/UnreadNotificationsContextProvider';
import { UnreadKey } from './notifications/UnreadNotificationsContext/unreadCounts';
import { useLikePost } from './posts/mutations/useLikePost';
import { useSubscribeToPost } from './posts/mutations/useSubscribeToPost';
import { usePostListRefetchContext } from './posts/PostListRefetchContext/PostListRefetchContext';
import { PostListRefetchContextProvider } from './posts/PostListRefetchContext/PostListRefetchContextProvider';
import { preloadPostList } from './posts/query/preloadPostList';
import { usePost } from './posts/query/usePost';
import { usePostList } from './posts/query/usePostList';
import { usePostPublishedInHomefeedSubscription } from './posts/subscriptions/usePostPublishedInHomefeedSubscription';
import { useJoinRoom } from './rooms/mutations/useJoinRoom';
import { useSetHideRoomPostsFromHomefeed } from './rooms/mutations/useSetHideRoomPostsFromHomefeed';
import { useSetShowRoomPostsInHomefeed } from './rooms/mutations/useSetShowRoomPostsInHomefeed';
import { useSubscribeToFolder } from './rooms/mutations/useSubscribeToFolder';
import { useSubscribeToRoom } from './rooms/mutations/useSubscribeToRoom';
import { useRoom } from './rooms/query/useRoom';
import { roomLinkId } from './shared/roomLinkId';
import { useSetUserNotificationSetting } from './user/mutations/useSetUserNotificationSetting';
import {
  OnlinePresenceContextProvider,
  useOnlinePresence,
} from './user/OnlinePresenceContext/OnlinePresenceContext';
import { useUserNotificationsSettings } from './user/query/useUserNotificationsSettings';

let jun: TestSession;
let control: TestSession['control'];

beforeEach(async () => {
  jun = await signInAs('jun');
  control = jun.control;
});

/** The providers that the signed-in frame adds. */
const Frame = ({ children }: { children: ReactNode }) => (
  <UnreadNotificationsContextProvider>
    <PostListRefetchContextProvider>{children}</PostListRefetchContextProvider>
  </UnreadNotificationsContextProvider>
);

function useCountsBesideList() {
  useReportFirstList(true);
  return useAllUnreadNotificationCounts().unreadCounts;
}

const callCount = (operation: string) => control.calls(operation).length;

test("a colleague's post raises the counts, and window focus resyncs them", async () => {
  const { result } = jun.renderHook(useAllUnreadNotificationCounts, { wrapper: Frame });
  const counts = () => result.current.unreadCounts;
  await waitFor(() => expect(counts()).not.toEqual({}));
  await waitFor(() => expect(callCount('UnreadPostCountUpdate')).toBe(1));
  const before = counts();

  const greta = control.colleague('greta');
  const { id, roomId } = greta.publishPost({ room: 'Glassworks', title: 'Kiln two is back' });
  const key = roomLinkId(Number(roomId));
  await waitFor(() => expect(counts()[key]).toBe(Number(before[key]) + 1));
  expect(counts()[UnreadKey.homeFeed]).toBe(Number(before.qh) + 1);

  // The count for the deletion fails, and so does the full response that is to make up for it.
  control.fail('GetCountForRoom', { times: Infinity });
  control.fail('GetAllMyUnreadNotifications');
  const loads = callCount('GetAllMyUnreadNotifications');
  greta.deletePost(id);
  await waitFor(() => expect(callCount('GetAllMyUnreadNotifications')).toBe(loads + 1));
  expect(counts()).not.toEqual(before);
  act(() => void window.dispatchEvent(new Event('focus')));
  await waitFor(() => expect(counts()).toEqual(before));
});

const onManagedBackEnd = (url: string) => ({
  graphql_settings: {
    useAppSync: true,
    appSyncUri: `${url}/graphql/managed`,
    appSyncApiKey: 'key',
  },
});

test('a subscription left before the managed back end confirms it is stopped then', async () => {
  const sent = vi.spyOn(WebSocket.prototype, 'send');
  const sentTypes = () => sent.mock.calls.map(([message]) => JSON.parse(String(message)).type);
  const ada = await signInAs('ada', { settings: onManagedBackEnd });
  const confirm = ada.control.hold('PostPublishedInHomefeed');
  const { unmount } = ada.renderHook(usePostPublishedInHomefeedSubscription);
  await waitFor(() => expect(ada.control.calls('PostPublishedInHomefeed')).toHaveLength(1));
  unmount();
  confirm();
  await waitFor(() => expect(sentTypes()).toEqual(['connection_init', 'start', 'stop']));
});

test('a post that is published before the managed back end has connected counts too', async () => {
  const ada = await signInAs('ada', { settings: onManagedBackEnd });
  const connect = ada.control.hold('UnreadPostCountUpdate');
  const { result } = ada.renderHook(useCountsBesideList, { wrapper: Frame });
  await waitFor(() => expect(result.current).not.toEqual({}));
  const { roomId } = ada.control.colleague('greta').publishPost({ room: 'Glassworks' });
  const key = roomLinkId(Number(roomId));
  const before = Number(result.current[key]);
  connect();
  await waitFor(() => expect(result.current[key]).toBe(before + 1));
});

test('the second of two identical events within a second is counted too', async () => {
  const { result } = jun.renderHook(useAllUnreadNotificationCounts, { wrapper: Frame });
  const homeFeed = () => Number(result.current.unreadCounts[UnreadKey.homeFeed]);
  await waitFor(() => expect(homeFeed()).toBeGreaterThan(0));
  await waitFor(() => expect(callCount('UnreadPostCountUpdate')).toBe(1));
  const before = homeFeed();
  for (const added of [1, 2]) {
    control.colleague('greta').publishPost({ room: 'Glassworks', title: `Kiln ${added}` });
    await waitFor(() => expect(homeFeed()).toBe(before + added));
  }
});

test('the home feed counts the rooms that the member has in it, and no others', async () => {
  const { roomId } = control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln' });
  const room = { roomId: Number(roomId) };
  const { result } = jun.renderHook(
    () => ({
      counts: useAllUnreadNotificationCounts().unreadCounts,
      ...useSetHideRoomPostsFromHomefeed(room),
      ...useSetShowRoomPostsInHomefeed(room),
    }),
    { wrapper: Frame },
  );
  const homeFeed = () => Number(result.current.counts[UnreadKey.homeFeed]);
  await waitFor(() => expect(homeFeed()).toBeGreaterThan(0));
  await waitFor(() => expect(callCount('UnreadPostCountUpdate')).toBe(1));
  const before = homeFeed();
  const inRoom = Number(result.current.counts[roomLinkId(room.roomId)]);
  await act(() => result.current.setHideRoomPostsFromHomefeed());
  await waitFor(() => expect(homeFeed()).toBe(before - inRoom));
  await act(() => result.current.setShowRoomPostsInHomefeed());
  await waitFor(() => expect(homeFeed()).toBe(before));

  // An administrator hides it for everybody, and locks that.
  const { options } = control.room('Glassworks');
  Object.assign(options, { hidePostsFromHomefeed: true, doNotHideFromHomefeed: true });
  const event = { appId: 1, userId: 4, ...room, action: 'homefeed' };
  control.publish('unreadPostCountUpdate', event);
  await waitFor(() => expect(homeFeed()).toBe(before - inRoom));
});

test('a favourite is added optimistically and rolled back when the server rejects it', async () => {
  const { result } = jun.renderHook(
    () => ({
      favorites: useMenu().data?.menuItems.favoritesSection?.children,
      ...useAddLinkToFavorites({ id: 'calendar' }),
    }),
    { wrapper: Frame },
  );
  await waitFor(() => expect(result.current.favorites).toBeDefined());
  const before = result.current.favorites;
  const release = control.hold('AddLinkToFavorites');
  control.fail('AddLinkToFavorites');
  act(() => void result.current.addLink());
  await waitFor(() => expect(result.current.favorites).toContain('calendar'));
  release();
  await screen.findByText(/Your changes have been reverted/);
  await waitFor(() => expect(result.current.favorites).toEqual(before));
});

test('a favourite in flight at sign-out leaks no menu to the next member', async () => {
  const { result, unmount } = jun.renderHook(
    () => ({ menu: useMenu().data, ...useAddLinkToFavorites({ id: 'calendar' }) }),
    { wrapper: Frame },
  );
  await waitFor(() => expect(result.current.menu).toBeDefined());
  control.hold('AddLinkToFavorites');
  const sent = result.current.addLink();
  unmount();
  await waitFor(() => expect(callCount('AddLinkToFavorites')).toBe(1));
  await sessionChanged(null);
  await expect(sent).rejects.toThrow();
  expect(jun.client.extract()).toEqual({});
});

test('consecutive notification toggles apply optimistically and roll back on failure', async () => {
  const userId = 4;
  const { result } = jun.renderHook(
    () => ({
      topics: useUserNotificationsSettings({ userId }).data?.detailSettings,
      likes: useSetUserNotificationSetting({ userId, settingName: 'likes' }),
      chat: useSetUserNotificationSetting({ userId, settingName: 'chat' }),
    }),
    { wrapper: Frame },
  );
  const quiet = () => result.current.topics?.filter(({ push }) => !push).map(({ name }) => name);
  await waitFor(() => expect(quiet()).toEqual([]));
  const release = control.hold('SetUserNotificationSetting');
  control.fail('SetUserNotificationSetting', { times: 2 });
  const off = { settingType: 'push', active: false } as const;
  act(() => void result.current.likes.setUserNotificationSetting(off));
  await waitFor(() => expect(quiet()).toEqual(['likes']));
  act(() => void result.current.chat.setUserNotificationSetting(off));
  await waitFor(() => expect(quiet()).toEqual(['chat', 'likes']));
  release();
  await waitFor(() => expect(quiet()).toEqual([]));
});

test('presence events change only the member they name, and a new list everybody', async () => {
  const userId = 1;
  const { result } = jun.renderHook(
    () => [useOnlinePresence(userId), useOnlinePresence(5)] as const,
    {
      wrapper: ({ children }) => (
        <Frame>
          <OnlinePresenceContextProvider>{children}</OnlinePresenceContextProvider>
        </Frame>
      ),
    },
  );
  const online = () => result.current.map(({ isOnline }) => isOnline);
  await waitFor(() => expect(online()).toEqual([false, true]));
  result.current[0].register();
  await waitFor(() => expect(callCount('UserOnlineNotification')).toBe(1));
  const checkIn = () =>
    control.publish('userOnlineNotification', { appId: 1, userId, type: 'checkIn', timestamp: 1 });
  checkIn();
  await waitFor(() => expect(online()).toEqual([true, true]));

  // The server's next list is the same as its first.
  control.dropSockets();
  await waitFor(() => expect(online()).toEqual([false, true]));

  // Someone shown for the first time may have left since that list, without an event.
  await waitFor(() => expect(callCount('UserOnlineNotification')).toBe(2));
  checkIn();
  await waitFor(() => expect(online()).toEqual([true, true]));
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  result.current[1].register();
  await waitFor(() => expect(online()).toEqual([false, true]));
});

test('a preloaded home feed renders at once, and each change flags it until refetched', async () => {
  const own = control.colleague('jun').publishPost({ room: 'Glassworks', title: 'Kiln one' });
  const home = { type: 'home' } as const;
  await preloadPostList(jun.client, home);
  const { result } = jun.renderHook(
    () => ({
      ...usePostList(home),
      ...usePostPublishedInHomefeedSubscription(),
      status: usePostListRefetchContext()?.getPostListRefetchStatus({ key: 'home' }),
    }),
    { wrapper: Frame },
  );
  expect(result.current.postList).toHaveLength(30);
  await waitFor(() => expect(result.current.status).toMatchObject({ shouldRefetch: false }));
  expect(callCount('GetPostList')).toBe(1);

  await waitFor(() => expect(callCount('PostPublishedInHomefeed')).toBe(1));
  await waitFor(() => expect(callCount('UnreadPostCountUpdate')).toBe(1));
  const { id } = control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln two' });
  await waitFor(() => expect(result.current.homefeedHasNewPost).toBe(1));
  await waitFor(() => expect(result.current.status?.shouldRefetch).toBe(true));
  await act(() => result.current.refetch());
  expect(result.current.postList?.[0]?.id).toBe(id);
  expect(result.current.status?.shouldRefetch).toBe(false);

  // It was never unread, so the counts stay.
  control.colleague('ada').deletePost(own.id);
  await waitFor(() => expect(result.current.status?.shouldRefetch).toBe(true));
});

test('a post shows its cached list fields while the details load', async () => {
  const list = jun.renderHook(() => usePostList({ type: 'home' }), { wrapper: Frame }).result;
  await waitFor(() => expect(list.current.postList).toBeDefined());
  const [first, second] = list.current.postList ?? [];
  if (!first || !second) throw new Error('The home feed is empty');

  const { result, rerender } = jun.renderHook(usePost, {
    wrapper: Frame,
    initialProps: { postId: first.id },
  });
  expect(result.current).toMatchObject({ loading: true, data: { content: first.content } });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.data?.content?.form).toBeDefined();

  control.fail('GetPost', { times: 2 });
  rerender({ postId: second.id });
  expect(result.current).toMatchObject({ loading: true, data: { content: second.content } });
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current.data).toMatchObject({ content: second.content });

  rerender({ postId: first.id });
  const refetching = act(() => result.current.refetch().catch(() => {}));
  expect(result.current.loading).toBe(false);
  await refetching;
  expect(result.current.error).toBeDefined();
  expect(result.current.data?.content?.form).toBeDefined();
});

test('a like is optimistic, rolls back on failure, and reaches the server before a later follow', async () => {
  const { id } = control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln two' });
  const { result } = jun.renderHook(
    () => ({
      post: usePost({ postId: id }).data,
      ...useLikePost({ id }),
      ...useSubscribeToPost({ postId: id }),
    }),
    { wrapper: Frame },
  );
  await waitFor(() => expect(result.current.post?.totalLikes).toBe(0));
  const before = result.current.post;

  const release = control.hold('LikePost');
  control.fail('LikePost');
  act(() => void result.current.likePost());
  await waitFor(() =>
    expect(result.current.post).toEqual({ ...before, likedByMe: true, totalLikes: 1 }),
  );
  release();
  await waitFor(() => expect(result.current.post).toEqual(before));

  const releaseSecond = control.hold('LikePost');
  const both = Promise.all([result.current.likePost(), result.current.subscribeToPost()]);
  // By the time a later request has its response, an unqueued follow would have arrived.
  await act(() => jun.client.refetchQueries({ include: ['GetPost'] }));
  expect(callCount('SubscribeToPost')).toBe(0);
  releaseSecond();
  await act(() => both);
  expect(result.current.post).toEqual({
    ...before,
    likedByMe: true,
    totalLikes: 1,
    subscribed: true,
  });
});

test.each([
  ['SubscribeRoomToNotifications', 'subscribeToRoom'],
  ['SubscribeToFolder', 'subscribeToFolder'],
  ['JoinRoom', 'joinRoom'],
] as const)('a refused %s is reverted and reported', async (operation, action) => {
  const post = control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Hello' });
  const roomId = Number(post.roomId);
  const { result } = jun.renderHook(
    () => {
      const room = useRoom({ roomId }).data;
      return {
        room,
        ...useSubscribeToRoom({ roomId }),
        ...useSubscribeToFolder({ roomId, folderId: room.folders?.[0]?.id ?? 0 }),
        ...useJoinRoom({ roomId }),
      };
    },
    { wrapper: Frame },
  );
  await waitFor(() => expect(result.current.room.folders?.length).toBeGreaterThan(0));
  const before = result.current.room;
  control.fail(operation);
  act(() => void result.current[action]());
  await screen.findByText(/Your changes have been reverted/);
  await waitFor(() => expect(result.current.room).toEqual(before));
});

test('subscribing to a room subscribes all its folders, in cache and on the server', async () => {
  const { roomId } = control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Hello' });
  const { result } = jun.renderHook(
    () => {
      const { data, refetch } = useRoom({ roomId: Number(roomId) });
      const flags = [
        data.isSubscribed,
        ...(data.folders ?? []).map(({ subscribed }) => subscribed),
      ];
      return { flags, refetch, ...useSubscribeToRoom({ roomId: String(roomId) }) };
    },
    { wrapper: Frame },
  );
  await waitFor(() => expect(result.current.flags.length).toBeGreaterThan(1));
  const release = control.hold('SubscribeRoomToNotifications');
  act(() => void result.current.subscribeToRoom());
  await waitFor(() => expect(new Set(result.current.flags)).toEqual(new Set([true])));
  release();
  await waitFor(() => expect(result.current.loading).toBe(false));
  await act(() => result.current.refetch());
  expect(new Set(result.current.flags)).toEqual(new Set([true]));
});
