import type { Page } from '@playwright/test';
import { announcements } from './controls';
import { openAs, signIn } from './members';
import { expect, expectAccessible, test } from './test';

async function openDialog(page: Page) {
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  const dialog = page.getByRole('dialog', { name: 'Search' });
  await expect(dialog.getByRole('textbox')).toBeFocused();
  return { dialog, input: dialog.getByRole('textbox'), rows: dialog.getByRole('link') };
}

test('finds while typing, pages, and opens a result by keyboard', async ({ page, platform }) => {
  platform.control.addPlugin('KeywordSearch');
  const said = await announcements(page);
  await openAs(page, platform, 'jun');
  const { dialog, input, rows } = await openDialog(page);
  await expect(dialog).toContainText('Type to find');

  await input.fill('an');
  await expect(rows).toHaveCount(20);
  await expectAccessible(page);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(40);

  await input.fill('cup that tells');
  await expect(rows.first().locator('b')).toHaveText('cup that tells');
  // Each search says once how much it has found, and nothing about later pages.
  await expect
    .poll(() => said.filter((text) => /result/.test(text)))
    .toEqual(['More than 20 results', '1 result']);
  await rows.first().press('Enter');
  await expect(page).toHaveURL(/rooms\/\d+\/posts\/\d+$/);
  await expect(dialog).toBeHidden();
});

for (const hasPlugin of [true, false]) {
  test(`the first letters count in the ${hasPlugin ? 'quick search' : 'search screen'}`, async ({
    page,
    platform,
  }) => {
    if (hasPlugin) platform.control.addPlugin('KeywordSearch');
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route(/assets\/(frame|SearchView|KeywordSearchModalBody)-/, async (route) => {
      await released;
      await route.continue();
    });
    await signIn(page, platform, 'jun');
    await page.goto('/', { waitUntil: 'commit' });
    await page.getByRole('button', { name: 'Search', exact: true }).click();
    await expect(page.getByRole('textbox', { name: 'Enter keyword' })).toBeFocused();
    await page.keyboard.type('gla');
    release();
    await expect(page.getByRole('button', { name: 'Clear' })).toBeVisible();
    await page.keyboard.type('ss');
    await expect(page.getByRole('textbox', { name: 'Enter keyword' })).toHaveValue('glass');
  });
}

test('tells a failure from no results, and leads to the search screen', async ({
  page,
  platform,
}) => {
  platform.control.addPlugin('KeywordSearch', { listItemType: 'classic' });
  await openAs(page, platform, 'jun');
  const { dialog, input, rows } = await openDialog(page);
  await expect(dialog).toContainText('Type to find');

  platform.control.fail('GetKeywordSearchResults', { times: 1 });
  await input.fill('glass');
  await dialog.getByRole('button', { name: 'Try again' }).click();
  await expect(rows.first()).toContainText('Glass');
  await expectAccessible(page);

  await input.fill('okapi');
  await dialog.getByRole('button', { name: 'Advanced Search', exact: true }).click();
  await expect(page).toHaveURL(/search\?q=okapi/);
  await expect(dialog).toBeHidden();
});

test('takes a keyword that was only just typed to the search screen', async ({
  page,
  platform,
}) => {
  platform.control.addPlugin('KeywordSearch');
  await openAs(page, platform, 'jun');
  const { dialog, input, rows } = await openDialog(page);
  await input.fill('glass');
  await expect(rows.first()).toBeVisible();
  await input.fill('R&D');
  await dialog.getByRole('button', { name: 'Open advanced search' }).click();
  await expect(page).toHaveURL(/search\?q=R%26D/);
});
