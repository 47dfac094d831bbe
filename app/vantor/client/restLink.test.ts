// @vitest-environment jsdom
import { gql } from '@apollo/client';
import { getMainDomain } from 'app/_helpers/auth/utils';
import { expect, test, vi } from 'vitest';
import { getClient } from './client';

test('a marked field is fetched from the REST interface, whose errors come with a status of success', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const { client } = await getClient({ app_name: 'Test', quibp_id: 1 });
  const request = vi.spyOn(globalThis, 'fetch');
  const ask = (answer: unknown) => {
    request.mockResolvedValue(new Response(JSON.stringify(answer)));
    const query = gql`query GetVersion { version @rest(path: "/version.json") { number } }`;
    return client.query({ query, fetchPolicy: 'network-only' });
  };

  expect((await ask({ number: 7 })).data).toEqual({ version: { number: 7 } });
  expect(request.mock.calls[0]?.[0]).toBe(`${getMainDomain()}/version.json`);
  await expect(ask({ error: 'SQL state 42' })).rejects.toThrow(
    'An error occurred while making this request',
  );
});
