import { expect, test } from 'vitest';
import { getGraphQLUris } from './wsLink';

const settings = { uri: 'https://a.example/api', wsUri: 'wss://b.example/live' };

test.each([
  [{}, 'wss://', 'https://'],
  [{ graphql_server: 'http://a.example:81/x' }, 'ws://a.example:81/graphql', 'http://a.example:81'],
  [{ graphql_server: 'https://a.example' }, 'wss://a.example/graphql', 'https://a.example'],
  [{ graphql_settings: { ...settings, useServerless: true } }, settings.wsUri, settings.uri],
  [
    {
      graphql_server: 'https://own.example',
      graphql_settings: {
        ...settings,
        useServerless: true,
        useAppSync: true,
        appSyncUri: 'https://managed.example/graphql',
      },
    },
    settings.wsUri,
    'https://managed.example/graphql',
  ],
])('the settings %j resolve to %s and %s', (appSettings, wsUri, uri) => {
  expect(getGraphQLUris(appSettings)).toEqual({ wsUri, uri });
});

test('settings without any server throw', () => {
  expect(() => getGraphQLUris({ graphql_settings: { useAppSync: true } })).toThrow(
    'GraphQL endpoints not defined',
  );
});
