// biome-ignore-all lint/style/noRestrictedImports: joining is tested against a running platform
import { ApolloProvider } from '@apollo/client/react';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getWirecall } from 'app/_helpers/wirecall';
import { TranslationContextProvider } from 'app/_translate/TranslationContext';
import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { GET_ROOM } from 'app/vantor/gql/src/rooms';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { StaticSettingsProvider } from 'lib/ui';
import { createPlatform, type Platform } from 'platform/server';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { RoomListHeader } from './RoomListHeader';

/** Open to everybody, and jun is not in it. */
const TOWN_SHOP = 4;

const settings = {
  app: { app_name: 'Test', quibp_id: 1 },
  availableLanguages: [],
  languageMap: { loop_join: 'Join', subscribe: 'Follow' },
  userLanguageCode: 'default',
  theme: defaultTheme,
  isAuthenticatedVersion: true,
};

let platform: Platform;
let graphql: GraphqlClient;

beforeEach(async () => {
  platform = await createPlatform({ control: true });
  graphql = await getClient({ app_name: 'Test', quibp_id: 1, graphql_server: platform.url });
  const jun = { username: 'jun', password: 'jun' };
  const response = await getWirecall(platform.url).post<{ auth_info: never }>('/login.json', jun);
  await sessionChanged(response.auth_info);
});
afterEach(async () => {
  cleanup();
  graphql.stop();
  await platform.close();
});

const button = (name: string) => screen.findByRole('button', { name });
const homefeedRooms = async (fetchPolicy: 'cache-only' | 'network-only') =>
  (await graphql.client.query({ query: GET_USER, fetchPolicy })).data?.getMySettings
    .homefeedRoomIds;

test('joining a room shows the follow button, and a failed join can be retried', async () => {
  await homefeedRooms('network-only');
  render(
    <StaticSettingsProvider settings={settings}>
      <TranslationContextProvider>
        <ThemeProvider theme={defaultTheme}>
          <ApolloProvider client={graphql.client}>
            <RoomListHeader roomId={`${TOWN_SHOP}`} roomName="Town shop" subscribed={false} />
          </ApolloProvider>
        </ThemeProvider>
      </TranslationContextProvider>
    </StaticSettingsProvider>,
  );
  platform.control?.delay('JoinRoom', 50);
  platform.control?.fail('JoinRoom');
  fireEvent.click(await button('Join'));
  await button('Follow');
  fireEvent.click(await button('Join'));
  await button('Follow');

  const variables = { roomId: TOWN_SHOP };
  await waitFor(async () => {
    const { data } = await graphql.client.query({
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
