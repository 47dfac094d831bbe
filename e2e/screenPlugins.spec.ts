import type { Locator, Page } from '@playwright/test';
import { composer, pick, startPost } from './composer';
import { openAs } from './members';
import { responseTo } from './operations';
import { createPlugin, deletePlugin, openPluginManager } from './pluginManager';
import { expect, expectAccessible, test, watchErrors } from './test';

const typeHTML = (form: Locator, text = 'Mind the kiln') =>
  form.locator('[contenteditable=true]').fill(text);
const terms = (page: Page) => page.getByRole('dialog', { name: 'Terms and conditions' });

async function choose(form: Locator, name: string, option: string) {
  await form.getByRole('combobox', { name }).click();
  await form.page().getByRole('option', { name: option }).click();
}

interface Kind {
  type: string;
  url: string;
  fill?: (form: Locator) => Promise<unknown>;
  /** What a member does to get to the plugin's place. */
  reach?: (page: Page) => Promise<unknown>;
  effect: (page: Page) => Locator;
}

const kinds: Kind[] = [
  {
    type: 'TermsAndConditions',
    url: '/',
    fill: async (form) => {
      await typeHTML(form, '   ');
      await form.getByRole('button', { name: 'Create plugin' }).click();
      await expect(form.getByText('Please fill in this field.')).toBeVisible();
      await typeHTML(form);
    },
    effect: (page) => terms(page).getByText('Mind the kiln'),
  },
  {
    type: 'HomeBlurb',
    url: '/',
    fill: (form) => typeHTML(form),
    effect: (page) => page.getByText('Mind the kiln'),
  },
  {
    type: 'SearchBlurb',
    url: '/search',
    fill: (form) => typeHTML(form),
    effect: (page) => page.getByText('Mind the kiln'),
  },
  {
    type: 'AlternateSearchLink',
    url: '/search',
    fill: async (form) => {
      await form.getByRole('textbox', { name: 'Link Text' }).fill('Try the wiki');
      await form.getByRole('textbox', { name: 'Link Url' }).fill('https://wiki.example/?q=');
    },
    effect: (page) => page.getByRole('button', { name: 'Try the wiki' }),
  },
  {
    type: 'HomeFeedApps',
    url: '/',
    fill: async (form) => {
      await pick(form.getByRole('combobox', { name: 'Add a room or link' }), 'Ferry times');
      const lock = form.getByRole('button', { name: 'Lock Ferry times for members' });
      await lock.press('Enter');
      await expect(lock).toHaveAttribute('aria-pressed', 'false');
    },
    effect: (page) => page.getByRole('link', { name: 'Ferry times' }),
  },
  {
    type: 'CalendarDefaultView',
    url: '/',
    fill: (form) => choose(form, 'Which calendar?', 'Main calendar'),
    reach: async (page) => {
      await page.getByRole('treeitem', { name: /^Calendar/ }).click();
      await page.getByRole('tab', { name: 'Month' }).waitFor();
    },
    effect: (page) => page.getByRole('tab', { name: 'List', selected: true }),
  },
  {
    type: 'LargeSchedulePostButton',
    url: '/',
    reach: async (page) => {
      await startPost(page, { room: 'Ideas', title: 'Later' });
      await composer(page)
        .getByRole('button', { name: /^(Schedule|Publish later)$/ })
        .waitFor();
    },
    effect: (page) => composer(page).getByRole('button', { name: 'Schedule', exact: true }),
  },
  {
    type: 'KeywordSearch',
    url: '/',
    fill: (form) => form.getByRole('radio', { name: 'Classic' }).check(),
    reach: (page) => page.getByRole('button', { name: 'Search', exact: true }).click(),
    effect: (page) => page.getByRole('dialog'),
  },
  {
    type: 'HeaderLeftLogo',
    url: '/',
    fill: async (form) => {
      await form.getByRole('checkbox', { name: 'Show custom App logo?' }).check();
      await form
        .getByRole('textbox', { name: 'Custom URL:' })
        .fill('data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>');
    },
    effect: (page) => page.getByRole('banner').locator('img[src^="data:image/svg"]'),
  },
];

for (const { type, url, fill, reach, effect } of kinds) {
  test(`${type} works for its group only, until it is deleted`, async ({
    page,
    platform,
    browser,
  }) => {
    await openAs(page, platform, 'ada', '/plugin-manager/custom');
    // Only the first plugin of a type counts, and the demo has a logo.
    if (type === 'HeaderLeftLogo') await deletePlugin(page, 'Logo on the header’s colour');
    await createPlugin(page, { type, label: 'Ours', onlyFor: 'Glassworks', fill });

    const jun = await browser.newPage({ baseURL: platform.url });
    const errors = watchErrors(jun);
    const visit = async (member: Page, username: string) => {
      const plugins = responseTo(member, 'GetPlugins');
      await openAs(member, platform, username, url);
      await plugins;
      await member.getByRole('treeitem', { name: 'Home' }).waitFor();
      await reach?.(member);
    };
    await visit(jun, 'jun');
    await expect(effect(jun)).toBeVisible();
    await expectAccessible(jun);
    await visit(page, 'ada');
    await expect(effect(page)).toBeHidden();

    await openPluginManager(page);
    await deletePlugin(page, 'Ours');
    // What a plugin has opened stays open; everything else goes at once.
    if (reach) await visit(jun, 'jun');
    await expect(effect(jun)).toBeHidden();
    expect(errors).toEqual([]);
    await jun.close();
  });
}

test('terms stay until the server has the acceptance, and never return', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/AcceptTermsAndConditions|GetClientSettings/);
  platform.control.addPlugin('TermsAndConditions', {
    html: `<h2>House rules</h2><script>throw 1</script>${'<p>Be kind.</p>'.repeat(80)}`,
  });
  platform.control.fail('GetClientSettings', { times: 99 });
  platform.control.fail('AcceptTermsAndConditions');
  await openAs(page, platform, 'jun');
  await expect(terms(page).getByRole('heading')).toBeInViewport();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  const accept = terms(page).getByRole('button', { name: 'Accept' });
  await accept.press('Enter');
  await expect(terms(page).getByRole('alert')).not.toBeEmpty();
  await accept.press('Enter');
  await expect(terms(page)).toBeHidden();

  platform.control.fail('GetClientSettings', { times: 0 });
  await page.reload();
  await page.locator('a[href^="/home/posts/"]').first().click();
  await expect(terms(page)).toBeHidden();
});

test('an app tile opens its link, and the search link carries the keyword', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'fatou');
  await page.getByRole('link', { name: 'Calendar', exact: true }).press('Enter');
  await expect(page).toHaveURL(/calendar/);

  await page.goto('/search?q=R%26D');
  const opened = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'Search the ferry times instead' }).press('Enter');
  await expect(await opened).toHaveURL(/ferry\.html\?q=R%26D$/);
});
