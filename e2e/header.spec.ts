import type { Page } from '@playwright/test';
import { startPost, titleInput } from './composer';
import { button } from './controls';
import { ADA, JUN, openAs, profileButton } from './members';
import { expect, expectAccessible, test } from './test';

const PRIYA = 'Priya Raghunathan';
const PHONE = { width: 400, height: 850 };

const header = (page: Page) => page.getByRole('banner');
const choice = (page: Page, name: string) => page.getByRole('menuitem', { name });

async function choose(page: Page, member: string, name: string) {
  await profileButton(page, member).click();
  await choice(page, name).click();
}

test("the profile menu opens the member's pages, by mouse and by keyboard", async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  await expectAccessible(page);
  await choose(page, JUN, 'My profile');
  await expect(page).toHaveURL('/members/4/profile');
  await choose(page, JUN, 'Subscriptions');
  await expect(page).toHaveURL('/members/4/profile#subscriptions');

  await profileButton(page, JUN).press('Enter');
  for (const _ of ['My profile', 'Dark mode', 'Subscriptions', 'Notifications']) {
    await page.keyboard.press('ArrowDown');
  }
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/members/4/profile#notifications');
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(profileButton(page, JUN)).toBeFocused();
});

test('dark mode persists across a reload', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  const look = () => page.evaluate(() => getComputedStyle(document.documentElement).colorScheme);
  await choose(page, JUN, 'Dark mode');
  await expect.poll(look).toBe('dark');
  await page.reload();
  await profileButton(page, JUN).click();
  await expect(choice(page, 'Light mode')).toBeVisible();
  expect(await look()).toBe('dark');
});

test('a member switches to a managed account and back', async ({
  page,
  platform,
  expectedErrors,
}) => {
  await openAs(page, platform, 'priya');
  expectedErrors.push(/status of 500/);
  // Whoever stays with an unsaved text stays who they are.
  platform.control.fail('CreatePostDraft', { times: Infinity });
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await choose(page, PRIYA, ADA);
  await button(page.getByRole('dialog'), 'Cancel').click();
  await expect(titleInput(page)).toHaveValue('Plum cake');
  expect(platform.control.calls('GET /su/1/sessions/0.json')).toHaveLength(0);

  platform.control.fail('GET /su/1/sessions/0.json');
  await choose(page, PRIYA, ADA);
  await button(page.getByRole('dialog'), 'Discard draft').click();
  await expect(page.getByText('Switching account…')).toBeHidden();
  await expect(profileButton(page, PRIYA)).toBeVisible();

  await choose(page, PRIYA, ADA);
  await choose(page, ADA, 'Return to my account');
  await expect(profileButton(page, PRIYA)).toBeVisible();
  await profileButton(page, PRIYA).click();
  await expect(choice(page, 'Return to my account')).toHaveCount(0);
});

test('on a phone the header confirms before leaving an open form', async ({ page, platform }) => {
  await page.setViewportSize(PHONE);
  await openAs(page, platform, 'jun');
  await header(page).getByRole('button', { name: 'New post' }).click();
  await header(page).getByRole('button', { name: 'Search' }).click();
  await page.getByRole('button', { name: 'Yes, close new post' }).click();
  await expect(page).toHaveURL('/search?adv_sort_relevance=1&');
  await expect(page.getByRole('textbox', { name: 'Enter keyword' })).toBeFocused();
});

test('only messages from a framed page can change the header', async ({ page, platform }) => {
  const headerUpdate = {
    action: 'headerUpdate',
    hide: [{ selector: '#searchIcon' }],
    show: [
      {
        selector: '#rightLogo',
        html: '<img src="data:image/png," alt="Harvest" onerror="document.title = \'broken into\'">',
      },
    ],
  };
  const search = header(page).getByRole('button', { name: 'Search' });
  await openAs(page, platform, 'jun');
  await expect(search).toBeVisible();
  await page.evaluate((message) => window.postMessage(message, '*'), headerUpdate);
  await page.getByRole('treeitem', { name: 'Harvest calendar', exact: true }).click();
  const framed = page.frameLocator('main iframe').locator('body');
  await expect(framed).toContainText('Harvest');
  await expect(search).toBeVisible();

  await framed.evaluate((_, message) => window.parent.postMessage(message, '*'), headerUpdate);
  await expect(search).toBeHidden();
  await expect(header(page).getByAltText('Harvest')).not.toHaveAttribute('onerror');
  await expect(page).not.toHaveTitle('broken into');
  await header(page).getByRole('link', { name: 'Go to the home page' }).click();
  await expect(page).toHaveURL('/');
});
