import type { Locator, Page } from '@playwright/test';
import type { PlatformControl } from '../platform/server';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { GRAPHQL } from './operations';
import { createPlugin, deletePlugin, openPluginManager } from './pluginManager';
import { expect, expectAccessible, test } from './test';

const languages = (page: Page) => page.getByRole('combobox', { name: 'Translate this post' });
const title = (page: Page, name: string) =>
  page.getByRole('article').getByRole('heading', { name, exact: true });
const DOWNLOAD = 'E-mail a report of who viewed this post';

async function choose(select: Locator, name: string) {
  await select.click();
  await select.page().getByRole('option', { name, exact: true }).click();
}

/** The demo's route planners, such as Fatou, have every plugin that acts on a post. */
function publish(control: PlatformControl) {
  const { id } = control
    .colleague('thandi')
    .publishPost({ room: 'Lakeside news', title: 'Tea', text: '<p>Which one?</p>' });
  control.colleague('fatou').comment({ postId: id, body: '<p>Green</p>' });
  return `/home/posts/${id}`;
}

test('an administrator sets the plugins up for one member and one room', async ({
  page,
  platform,
}) => {
  test.slow();
  const url = publish(platform.control);
  const roomId = String(platform.control.room('Lakeside news').id);
  const inRoom = async (dialog: Locator, scope = 'Room ID') => {
    await choose(dialog.getByRole('combobox', { name: 'Visible on' }), scope);
    await dialog.getByRole('textbox', { name: 'Room ID' }).fill(roomId);
    await expectAccessible(page);
  };
  const fills: Record<string, (dialog: Locator) => Promise<unknown>> = {
    PostLanguageTranslator: async (dialog) => {
      await inRoom(dialog);
      await dialog.getByRole('checkbox', { name: 'Polski' }).check();
    },
    PostPrinter: async (dialog) => {
      await inRoom(dialog);
      await dialog.getByRole('textbox', { name: 'Label of the print button' }).fill('On paper');
    },
    WhoViewedDownloader: (dialog) => inRoom(dialog, 'By room ID'),
    SpecializedExtraAcknowledge: inRoom,
    UGCReporting: (dialog) => expect(dialog).toContainText('N/A'),
  };
  await openAs(page, platform, 'ada');
  for (const [type, fill] of Object.entries(fills)) {
    await createPlugin(page, { type, label: `My ${type}`, onlyFor: 'Ada Okonkwo', fill });
  }
  const controls = languages(page).or(
    page.getByRole('button', { name: /^(On paper|Acknowledge|E-mail a report of who)/ }),
  );
  const expectControls = async (at: string, count: number) => {
    await page.goto(at);
    await expect(page.getByRole('article').getByRole('button', { name: /^Views: / })).toBeVisible();
    await expect(controls).toHaveCount(count);
  };
  await expectControls(url, 4);
  await languages(page).click();
  await expect(page.getByRole('option')).toHaveText(['English', 'Español', 'Polski']);
  const other = platform.control
    .colleague('thandi')
    .publishPost({ room: 'Ideas', title: 'Jars', text: '<p>More</p>' });
  await expectControls(`/home/posts/${other.id}`, 0);

  await openPluginManager(page);
  for (const type of Object.keys(fills)) await deletePlugin(page, `My ${type}`);
  await expectControls(url, 0);
});

test('the last language wins, and a comment is edited in the original', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'fatou', publish(control));
  const comment = page.locator('[data-comment-id]');
  await expect(comment).toContainText('Green');

  control.fail('GetPostLanguageTranslation');
  await choose(languages(page), 'Deutsch');
  await expect(page.getByText('could not be translated')).toBeVisible();
  await choose(languages(page), 'Deutsch');
  await expect(title(page, '[de] Tea')).toBeVisible();
  await expect(comment).toContainText('[de] Green');

  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(GRAPHQL, async (route) => {
    if (route.request().postData()?.includes('"languageTo":"fr"')) await isReleased;
    await route.continue();
  });
  await choose(languages(page), 'Français');
  await expect(page.getByText('Translating…').last()).toBeVisible();
  await choose(languages(page), 'English');
  await expect(title(page, 'Tea')).toBeVisible();
  const late = page.waitForResponse((response) =>
    /"languageTo":"fr"/.test(response.request().postData() ?? ''),
  );
  release();
  await (await late).finished();
  await expect(page.getByText('Translating…')).toHaveCount(0);
  await expectAccessible(page);
  await expect(title(page, 'Tea')).toBeVisible();

  await choose(languages(page), 'Deutsch');
  await expect(comment).toContainText('[de] Green');
  await comment.getByRole('button', { name: /^More/ }).click();
  await page.getByRole('menuitem', { name: 'Edit comment' }).click();
  await expect(comment.getByRole('textbox', { name: /^Type your/ })).toHaveText('Green');
});

test('printing takes the post and its comments, styled, and nothing else', async ({
  page,
  platform,
}) => {
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.addInitScript(() => {
    window.print = () => document.documentElement.setAttribute('data-printed', '');
  });
  await openAs(page, platform, 'fatou', publish(platform.control));
  await expect(page.locator('[data-comment-id]')).toBeVisible();
  const fontSize = await title(page, 'Tea').evaluate((node) => getComputedStyle(node).fontSize);
  await button(page, 'Print').press('Enter');

  const paper = page.frameLocator('iframe[inert]').locator('html[data-printed] body');
  await expect(paper).toContainText(/Which one\?.*Green/);
  await expect(paper.locator('nav')).toHaveCount(0);
  await expect(paper.getByText('Print', { exact: true })).toBeHidden();
  await expect(paper.locator('footer').first()).toHaveCSS('display', 'flex');
  const heading = paper.locator('h1, h2').filter({ hasText: 'Tea' });
  await expect(heading).toHaveCSS('font-size', fontSize);
  await expect(heading).toHaveCSS('color', 'rgb(0, 0, 0)');
  await paper.evaluate(() => window.dispatchEvent(new Event('afterprint')));
  await expect(page.locator('iframe[inert]')).toHaveCount(0);
});

test('each request for the readers reaches the server, and a failure shows', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'fatou', publish(control));
  const request = async () => {
    await button(page, DOWNLOAD).click();
    await button(page, 'Confirm').click();
  };
  const reports = () =>
    control.mails.filter(({ subject }) => subject === 'Who viewed “Tea”').length;
  await request();
  await expect.poll(reports).toBe(1);
  await request();
  await expect.poll(reports).toBe(2);
  control.fail('GetMultiAppWhoViewed');
  await request();
  await expect(page.getByText('That did not work')).toBeVisible();
});

test('an acknowledgement needs a form and a profit center, and is sent once', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const url = publish(control);
  control.fail('GetForm', { times: Number.POSITIVE_INFINITY });
  const { getMySettings: fatou } = await requestAs(
    page,
    platform,
    'fatou',
    '{ getMySettings { id } }',
  );
  const input = `{ userId: ${fatou.id}, email: "fatou@post.example" }`;
  await requestAs(page, platform, 'fatou', `mutation { addNewEmail(input: ${input}) { id } }`);
  // On wider screens the button waits for the form.
  await page.setViewportSize({ width: 1000, height: 850 });
  await openAs(page, platform, 'fatou', url);
  await button(page, 'Acknowledge').press('Enter');
  const dialog = page.getByRole('dialog', { name: 'Submit Acknowledgement' });
  const send = dialog.getByRole('button', { name: 'Send' });
  await expect(dialog).toContainText('The rest of this post could not be loaded.');
  await expect(send).toBeHidden();
  control.fail('GetForm', { times: 0 });
  await dialog.getByRole('button', { name: 'Try again' }).click();
  await send.click();
  await expect(dialog).toContainText('Please select a profit center.');
  await expectAccessible(page);

  const picker = dialog.getByRole('combobox');
  await picker.click();
  await expect(page.getByRole('option')).toHaveCount(30);
  await page.getByRole('option').last().scrollIntoViewIfNeeded();
  await expect(page.getByRole('option')).toHaveCount(42);
  await picker.fill('Dispatch, Tea');
  await page.getByRole('option', { name: 'Dispatch, Teapots' }).click();

  control.fail('SendCorvaneAcknowledgement');
  await send.click();
  await expect(page.getByText('could not be sent')).toBeVisible();
  const release = control.hold('SendCorvaneAcknowledgement');
  await send.dblclick();
  release();
  await expect(dialog).toBeHidden();
  expect(control.calls('SendCorvaneAcknowledgement')).toHaveLength(2);
  expect(control.mails.at(-1)?.values).toMatchObject({
    profitCenter: 'Dispatch, Teapots',
    contentUrl: platform.url + url,
  });
  await expect(button(page, 'Acknowledge')).toBeFocused();
});

test('a post in a dialog is acknowledged under its own URL', async ({ page, platform }) => {
  const { control } = platform;
  const postId = Number(publish(control).split('/').at(-1));
  await openAs(page, platform, 'fatou', '/created/playground');
  const app = page.locator('main iframe').contentFrame().locator('body');
  await expect(app).toContainText('Hello');
  await app.evaluate(
    (_, value) => parent.postMessage({ action: 'openModalPost', value }, '*'),
    postId,
  );
  await button(page, 'Acknowledge').click();
  const dialog = page.getByRole('dialog', { name: 'Submit Acknowledgement' });
  await dialog.getByRole('combobox').click();
  await page.getByRole('option').first().click();
  await dialog.getByRole('button', { name: 'Send' }).click();
  await expect(dialog).toBeHidden();
  expect(control.mails.at(-1)?.values).toMatchObject({
    contentUrl: `${platform.url}/posts/${postId}`,
  });
});
