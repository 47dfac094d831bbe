import type { Page, Route } from '@playwright/test';
import { composer, pick, publishButton, titleInput } from './composer';
import { JUN, openAs, profileButton } from './members';
import { GRAPHQL, routeOperation } from './operations';
import { expect, test } from './test';

const FROST = 'Frost tonight: cover the lower beds before you go';

const withNullItems = (value: unknown): unknown => {
  if (Array.isArray(value)) return [null, ...value.map(withNullItems)];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([k, v]) => [k, withNullItems(v)]));
};

const faults = {
  refused: (route: Route) => route.abort(),
  hanging: () => {},
  errors: (route: Route) => route.fulfill({ json: { errors: [{ message: 'No' }] } }),
  'internal error': (route: Route) => {
    const error = {
      message: 'No',
      path: ['getPost'],
      extensions: { code: 'INTERNAL_SERVER_ERROR' },
    };
    return route.fulfill({ json: { data: null, errors: [error] } });
  },
  'null data': (route: Route) => route.fulfill({ json: { data: null } }),
  'broken JSON': (route: Route) => route.fulfill({ contentType: 'application/json', body: '{"da' }),
};

const row = (page: Page) => page.getByRole('link', { name: FROST });
const text = (page: Page) => page.getByRole('article').getByText('minus two by four');

test.use({ expectedErrors: [/Failed to load resource/] });

const cases: [string, keyof typeof faults][] = [
  ['GetShowHideSettings', 'hanging'],
  ['GetPlugins', 'null data'],
  ['GetMyMenu', 'errors'],
  ['GetPostList', 'null data'],
  ['GetPost', 'broken JSON'],
  ['GetPost', 'errors'],
  ['GetPost', 'internal error'],
  ['GetForm', 'refused'],
];

for (const [operation, fault] of cases) {
  test(`${operation}, ${fault}: fails alone and recovers on retry`, async ({ page, platform }) => {
    await page.clock.install();
    const repair = await routeOperation(page, operation, faults[fault]);
    await openAs(page, platform, 'jun');
    await expect(profileButton(page, JUN)).toBeVisible();
    if (operation !== 'GetPostList') await row(page).click();
    if (!/Post|Form/.test(operation)) await expect(text(page)).toBeVisible();

    const retry = page.getByRole('button', { name: 'Try again' });
    await expect(async () => {
      if (fault === 'hanging') await page.clock.fastForward(10_000);
      await expect(retry).toBeVisible({ timeout: 1000 });
    }).toPass({ timeout: 20_000 });
    await repair();
    // The menu may recover by itself, since it is requested again once the socket stands.
    await expect(async () => {
      if (await retry.isVisible()) await retry.click({ timeout: 2000 });
      await expect(retry).toHaveCount(0, { timeout: 5000 });
    }).toPass();
    await expect(operation === 'GetPostList' ? row(page) : text(page)).toBeVisible();
  });
}

test('a form that fails to load leaves neither an empty post nor a dead button', async ({
  page,
  platform,
}) => {
  const repair = await routeOperation(page, 'GetForm', faults.errors);
  await openAs(page, platform, 'jun');
  await page.getByRole('button', { name: 'New post' }).click();
  await pick(composer(page).getByRole('combobox', { name: 'Room' }), 'Ideas');
  await expect(composer(page)).toContainText('The form could not be loaded.');
  await expect(publishButton(page)).toBeHidden();
  await repair();
  await composer(page).getByRole('button', { name: 'Try again' }).click();
  await expect(titleInput(page)).toBeVisible();
  await expect(publishButton(page)).toBeVisible();
});

test('nulls in every list of every response do no harm', async ({ page, platform }) => {
  await page.route(GRAPHQL, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ json: withNullItems(await response.json()) });
  });
  await openAs(page, platform, 'jun');
  await row(page).click();
  await expect(text(page)).toBeVisible();
  await expect(profileButton(page, JUN)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toHaveCount(0);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a malformed menu crashes alone and recovers on retry', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/TypeError/);
  const getMyMenu = JSON.stringify({ order: ['broken'], menuItems: null });
  await routeOperation(page, 'GetMyMenu', (route) =>
    route.fulfill({ json: { data: { getMyMenu } } }),
  );
  await openAs(page, platform, 'jun');
  const menu = page.getByRole('navigation').filter({ hasText: 'Try again' });
  await expect(menu).toBeVisible();
  await row(page).click();
  await expect(text(page)).toBeVisible();

  await page.unrouteAll();
  await menu.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('treeitem', { name: 'Home' })).toBeVisible();
});
