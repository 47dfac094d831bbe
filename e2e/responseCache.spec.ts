import type { Page } from '@playwright/test';
import { JUN, openAs, profileButton, sessionOf, signOut } from './members';
import { expect, test } from './test';

const DOCUMENTS = {
  Name: 'query Name($id: Int!) { getMemberProfile(userId: $id) { displayName } }',
  Broken: 'query Broken { nothing }',
  Online: 'mutation Online { notifyUserIsOnline(appId: 4107, userId: 5) { __typename } }',
  GetExternalSyncSettings: 'query GetExternalSyncSettings { getMySettings { id } }',
};

type Keys = Awaited<ReturnType<typeof sessionOf>>;

/** The response's text, or "failed". */
const send = (page: Page, keys: Keys, name: keyof typeof DOCUMENTS, id = 1, headers = {}) =>
  page.evaluate(
    ([url, init]) =>
      fetch(url, init).then(
        (response) => response.text(),
        () => 'failed',
      ),
    [
      `/graphql?op=${name}`,
      {
        method: 'POST',
        body: JSON.stringify({ operationName: name, query: DOCUMENTS[name], variables: { id } }),
        headers: {
          'x-ostel-session-key': keys.session_key,
          'x-ostel-shared-key': keys.shared_key,
          ...headers,
        },
      },
    ] as const,
  );

const storedQueries = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string[]>((resolve) => {
        const opening = indexedDB.open('GraphQL-Cache');
        opening.onsuccess = () => {
          const all = opening.result
            .transaction('PostResponses')
            .objectStore('PostResponses')
            .getAll();
          all.onsuccess = () => resolve(all.result.map(({ query }) => query));
        };
      }),
  );

test.use({ expectedErrors: [/Failed to load resource/] });

test('cached queries are kept apart by variables and session, until sign-out', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  expect(await page.evaluate(() => navigator.serviceWorker.getRegistration())).toBeUndefined();
  await page.evaluate(
    (query) => navigator.serviceWorker.register(`/sw.js?op=${query}`),
    Object.keys(DOCUMENTS).join('&op='),
  );
  await page.waitForFunction(() => navigator.serviceWorker.controller);
  const [jun, ada] = [
    await sessionOf(page, platform, 'jun'),
    await sessionOf(page, platform, 'ada'),
  ];

  await send(page, jun, 'Broken');
  expect(await send(page, jun, 'Online')).not.toContain('errors');
  expect(await send(page, jun, 'GetExternalSyncSettings')).not.toContain('errors');
  const first = await send(page, jun, 'Name');
  expect(first).toContain('Ada');
  await expect.poll(() => storedQueries(page)).toEqual([DOCUMENTS.Name]);

  const release = control.hold('Name');
  expect(await send(page, jun, 'Name')).toBe(first);
  await expect.poll(() => control.calls('Name')).toHaveLength(2);
  release();

  control.fail('Name', { network: true, times: 100 });
  expect(await send(page, jun, 'Name')).toBe(first);
  expect(await send(page, jun, 'Name', 2)).toBe('failed');
  expect(await send(page, ada, 'Name')).toBe('failed');
  expect(await send(page, jun, 'Name', 1, { 'Cache-Control': 'max-age=0' })).toBe('failed');

  // A response that arrives after the sign-out must not be stored either.
  control.fail('Name', { times: 0 });
  const releaseLate = control.hold('Name');
  const late = send(page, jun, 'Name', 3);
  await expect.poll(() => control.calls('Name').at(-1)?.variables).toEqual({ id: 3 });
  await signOut(page, JUN);
  await expect.poll(() => storedQueries(page)).toEqual([]);
  releaseLate();
  expect(await late).toContain('displayName');
  await send(page, ada, 'Name');
  await expect.poll(() => storedQueries(page)).toHaveLength(1);
});
