import type { Page } from '@playwright/test';
import { JUN, openAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

const SAFETY = '/rooms/10?page=policy';

const rows = (page: Page) => page.getByRole('button', { name: /^(Show|Hide) policies/ });
const search = (page: Page) => page.getByRole('main').getByRole('textbox', { name: 'Search' });

test('an owner pages, filters and mails the list, which follows new policies', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', SAFETY);
  await expect(rows(page)).toHaveCount(30);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Load more members' }).click();
  await expect(rows(page).nth(30)).toBeVisible();

  await search(page).fill('hoshino');
  await expect(rows(page)).toHaveCount(1);
  await search(page).fill('');
  await expect(rows(page), 'without the old second page').toHaveCount(30);
  await search(page).fill('hoshino');
  await expect(rows(page)).toHaveCount(1);

  platform.control
    .colleague('lucia')
    .publishPost({ room: 'Health & safety', title: 'Salt &amp; ice' });
  await expect(page.getByText('2 of 5 accepted (40%)').first()).toBeVisible();
  await rows(page).press('Enter');
  const policy = (name: string) => page.locator('li', { hasText: name });
  await expect(
    policy('01 - When the fire bell rings').getByRole('img', { name: 'Done' }),
  ).toBeVisible();
  await expect(policy('05 - Salt & ice')).toBeVisible();
  await expect(policy('05 - Salt & ice').getByRole('img', { name: 'Done' })).toBeHidden();
  await expectAccessible(page);

  const address = 'audit@example.org';
  const reports = () => platform.control.mails.filter(({ to }) => to === address);
  for (const count of [1, 2]) {
    await page.getByRole('button', { name: 'E-mail a CSV report' }).click();
    await page.getByRole('dialog').getByRole('textbox').fill(address);
    await page.keyboard.press('Enter');
    await expect.poll(() => reports().length).toBe(count);
  }
  expect(reports()[0]?.csv?.split('\r\n').slice(1)).toEqual([expect.stringContaining(JUN)]);

  await page.getByRole('button', { name: `Send a private post to ${JUN}` }).click();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('RE: ');
});

test('a failed query shows no figures, and can be tried again', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/./);
  platform.control.fail('GetPolicyDashboard');
  await openAs(page, platform, 'ada', SAFETY);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('Overall progress')).toBeHidden();
  await retry.click();
  await expect(page.getByText('2 of 4 accepted (50%)').first()).toBeVisible();
});

test('coming back from another room shows this room’s counts', async ({ page, platform }) => {
  const openPolicies = async (room: string) => {
    await page.getByRole('navigation').getByRole('treeitem', { name: room }).click();
    // Until then, the next clicks would still hit the room before.
    await expect(page.getByRole('heading', { name: room, level: 1 })).toBeVisible();
    await page.getByRole('tab', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Policies', exact: true }).click();
  };
  await openAs(page, platform, 'ada', SAFETY);
  await expect(page.getByText(/of 4 accepted/)).toHaveCount(31);
  await openPolicies('Lebensmittelsicherheit');
  await expect(page.getByText(/of 1 accepted/)).toHaveCount(7);
  await openPolicies('Health & safety');
  await expect(page.getByText(/of 4 accepted/)).toHaveCount(31);
});

test('a policy accepted in another browser counts when the owner next opens the page', async ({
  page,
  platform,
  browser,
}) => {
  const { id } = platform.control
    .colleague('lucia')
    .publishPost({ room: 'Health & safety', title: 'Ladders' });
  const findJun = async () => {
    await search(page).fill('hoshino');
    await expect(rows(page)).toHaveCount(1);
    await rows(page).click();
  };
  const mark = page.locator('li', { hasText: '05 - Ladders' }).getByRole('img');
  await openAs(page, platform, 'ada', SAFETY);
  await findJun();
  await expect(page.getByText('05 - Ladders')).toBeVisible();
  await expect(mark).toBeHidden();
  await expect(page.getByText('3 of 5 accepted')).toBeVisible();

  const jun = await browser.newPage({ baseURL: platform.url });
  await openAs(jun, platform, 'jun', `/rooms/10/posts/${id}`);
  const saved = responseTo(jun, 'setViewerInput');
  await jun.getByText('I have read this').click();
  await saved;
  await jun.close();

  // Leaves and returns without a reload, so the cache still holds the old figures.
  await page.getByRole('navigation').getByRole('treeitem', { name: 'Drafts' }).click();
  await expect(search(page)).toBeHidden();
  await page.goBack();
  await findJun();
  await expect(mark).toBeVisible();
  await expect(page.getByText('4 of 5 accepted')).toBeVisible();
});
