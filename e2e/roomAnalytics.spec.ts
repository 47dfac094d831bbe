import type { Page } from '@playwright/test';
import { openAs } from './members';
import { operationOf, routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const NEWS = '/rooms/1/details?page=analytics';

const widget = (page: Page, name: string) =>
  page.locator('section', { has: page.getByRole('heading', { name, exact: true }) }).last();
const month = (page: Page) => page.getByRole('textbox', { name: 'Month' });

test('an owner reads last month’s figures, mails a section and opens a post', async ({
  page,
  platform,
}) => {
  const hosts = new Set<string>();
  page.on('request', (request) => hosts.add(new URL(request.url()).hostname));
  await openAs(page, platform, 'ada', NEWS);
  await expect(page.getByRole('figure', { name: 'Post views' })).toContainText(/\w+ 28: \d+/);
  await expect(
    page.getByRole('figure', { name: 'Views by device' }).getByRole('listitem'),
  ).toHaveText(['Desktop', 'Smartphone', 'Tablet']);
  await widget(page, 'Visitor map').scrollIntoViewIfNeeded();
  await expect(page.getByRole('region', { name: 'Visitor map' }).locator('.land')).toBeVisible();
  await expectAccessible(page);
  expect([...hosts].filter(Boolean)).toEqual(['127.0.0.1']);

  const bands = widget(page, 'Page views');
  await bands.getByRole('tab', { name: 'Low' }).click();
  // The same report twice is mailed twice.
  for (const count of [1, 2]) {
    await bands.getByRole('button', { name: 'CSV' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
    await expect.poll(() => platform.control.mails).toHaveLength(count);
  }
  const subject = `${await month(page).inputValue()}: low_usage_users`;
  expect(platform.control.mails[1]?.subject).toContain(subject);

  const posts = widget(page, 'Most viewed posts').getByRole('button', { name: /views$/ });
  await expect(posts).toHaveCount(5);
  await posts.first().press('Enter');
  await expect(page).toHaveURL(/\/rooms\/1\/posts\/\d+$/);
});

test('a month is typed or picked, keeps the chosen view, and says when it fails', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed on request/);
  const requested: string[] = [];
  page.on('request', (request) => {
    if (operationOf(request) === 'GetAnalyticsDashboard') {
      requested.push(request.postDataJSON().variables.input.date);
    }
  });
  await openAs(page, platform, 'ada', NEWS);
  const unique = widget(page, 'Post views').getByRole('tab', { name: 'Unique' });
  await unique.click();
  const first = await month(page).inputValue();

  platform.control.fail('GetAnalyticsDashboard');
  await month(page).clear();
  await month(page).pressSequentially('2019-02');
  await expect(page.getByText('The figures could not be loaded.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Page views' })).toBeHidden();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('0 Page views')).toBeVisible();
  await expect(unique).toBeHidden();

  await page.getByRole('button', { name: 'Choose date' }).click();
  await expectAccessible(page);
  await page.getByRole('dialog').getByText('February 2019').click();
  await page.getByRole('radio', { name: '2020' }).click();
  await page.getByRole('radio', { name: 'May' }).click();
  await expect(month(page)).toHaveValue('2020-05');

  await month(page).fill(first);
  await expect(unique).toHaveAttribute('aria-selected', 'true');
  expect(requested).toEqual([first, '2019-02', '2019-02', '2020-05']);
});

test('a list that crashes leaves the other widgets standing', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/TypeError/);
  await routeOperation(page, 'GetAnalyticsDashboard', (route) => {
    const figures = { postsCount: 3, mostViewedPosts: [{ id: 1, name: null }] };
    return route.fulfill({ json: { data: { getAnalyticsDashboard: JSON.stringify(figures) } } });
  });
  await openAs(page, platform, 'ada', NEWS);
  await expect(widget(page, 'Overview')).toContainText('3');
  await expect(widget(page, 'Page views')).toBeVisible();
  await expect(widget(page, 'Most viewed posts')).toBeHidden();
});

test('on a phone, Back from a post returns to the figures', async ({ page, platform }) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await openAs(page, platform, 'ada', NEWS);
  await page.getByRole('button', { name: /Lost property/ }).click();
  await expect(page.getByRole('button', { name: 'Post actions' })).toBeVisible();
  await page.goBack();
  await expect(month(page)).toBeInViewport();
});
