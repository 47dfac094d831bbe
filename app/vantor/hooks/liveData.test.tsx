import { ApolloProvider } from '@apollo/client/react';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { SnackbarContext } from 'app/_components/ToastNotifications/useSnackbar';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getWirecall } from 'app/_helpers/wirecall';
import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { StaticSettingsProvider } from 'lib/settings/StaticSettingsProvider';
import type { LoadedSettings } from 'lib/settings/types';
// biome-ignore lint/style/noRestrictedImports: this test lets the data hooks meet a running server
import { createPlatform, type Platform, type PlatformControl } from 'platform/server';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useAddLinkToFavorites, useMenu } from './menu';
import {
  UnreadKey,
  UnreadNotificationsContextProvider,
  useAllUnreadNotificationCounts,
} from './notifications';
import { roomLinkId } from './shared/roomLinkId';

let platform: Platform;
let control: PlatformControl;
let graphql: GraphqlClient;
const enqueueSnackbar = vi.fn(() => 'key');

beforeEach(async () => {
  platform = await createPlatform({ control: true });
  if (!platform.control) throw new Error('The platform gives no control');
  control = platform.control;
  graphql = await getClient({ app_name: 'Test', quibp_id: 1, graphql_server: platform.url });
  const jun = { username: 'jun', password: 'jun' };
  const answer = await getWirecall(platform.url).post<{ auth_info: never }>('/login.json', jun);
  await sessionChanged(answer.auth_info);
  await graphql.client.query({ query: GET_USER });
});
afterEach(async () => {
  cleanup();
  graphql.stop();
  await platform.close();
});

/** The signed-in frame, as far as the data needs it. */
function Frame({ children }: { children: ReactNode }) {
  const settings = { app: { quibp_id: 1 } } as LoadedSettings;
  return (
    <StaticSettingsProvider settings={settings}>
      <ApolloProvider client={graphql.client}>
        <SnackbarContext value={{ enqueueSnackbar, closeSnackbar: vi.fn() }}>
          <UnreadNotificationsContextProvider>{children}</UnreadNotificationsContextProvider>
        </SnackbarContext>
      </ApolloProvider>
    </StaticSettingsProvider>
  );
}

const asked = (operation: string) =>
  control.requests.filter((request) => request.operation === operation).length;

test("a colleague's post raises the counts, and a return to the window sets them right", async () => {
  const { result } = renderHook(useAllUnreadNotificationCounts, { wrapper: Frame });
  const counts = () => result.current.unreadCounts;
  await waitFor(() => expect(counts()).not.toEqual({}));
  await waitFor(() => expect(asked('UnreadPostCountUpdate')).toBe(1));
  const before = counts();

  const greta = control.colleague('greta');
  const { id, roomId } = greta.publishPost({ room: 'Glassworks', title: 'Kiln two is back' });
  const key = roomLinkId(Number(roomId));
  await waitFor(() => expect(counts()[key]).toBe(Number(before[key]) + 1));
  expect(counts()[UnreadKey.homeFeed]).toBe(Number(before.qh) + 1);

  // The news of the deletion gets lost, and the server's next answer is the same as its first.
  const counted = asked('GetCountForRoom');
  control.fail('GetCountForRoom');
  greta.deletePost(id);
  await waitFor(() => expect(asked('GetCountForRoom')).toBe(counted + 1));
  expect(counts()).not.toEqual(before);
  act(() => void window.dispatchEvent(new Event('focus')));
  await waitFor(() => expect(counts()).toEqual(before));
});

test('a favourite shows at once, and goes back when the server refuses', async () => {
  const { result } = renderHook(
    () => ({
      favorites: useMenu().data?.menuItems.favoritesSection?.children,
      ...useAddLinkToFavorites({ id: 'calendar' }),
    }),
    { wrapper: Frame },
  );
  await waitFor(() => expect(result.current.favorites).toBeDefined());
  const before = result.current.favorites;
  control.delay('AddLinkToFavorites', 50);
  control.fail('AddLinkToFavorites');
  act(() => void result.current.addLink());
  await waitFor(() => expect(result.current.favorites).toContain('calendar'));
  await waitFor(() => expect(enqueueSnackbar).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(result.current.favorites).toEqual(before));
});
