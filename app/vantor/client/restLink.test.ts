import { gql } from '@apollo/client';
import { getMainDomain } from 'app/_helpers/auth/utils';
import { expect, test, vi } from 'vitest';
import { getClient } from './client';

test('a @rest field is fetched over REST, and an error in a 200 response rejects', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const { client } = await getClient({ app_name: 'Test', quibp_id: 1 });
  const request = vi.spyOn(globalThis, 'fetch');
  const queryWith = (body: unknown) => {
    request.mockResolvedValue(new Response(JSON.stringify(body)));
    const query = gql`query GetVersion { version @rest(path: "/version.json") { number } }`;
    // The query is the same both times, so the cache could answer the second one without a
    // request.
    return client.query({ query, fetchPolicy: 'network-only' });
  };

  expect((await queryWith({ number: 7 })).data).toEqual({ version: { number: 7 } });
  expect(request.mock.calls[0]?.[0]).toBe(`${getMainDomain()}/version.json`);
  await expect(queryWith({ error: 'SQL state 42' })).rejects.toThrow(
    'An error occurred while making this request',
  );
});
