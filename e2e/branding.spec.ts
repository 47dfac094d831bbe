import type { Page } from '@playwright/test';
import { button, menuLink, tab } from './controls';
import { openAs, signOut } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

const primaryColor = (page: Page) => page.getByRole('textbox', { name: 'Primary color' });
const expectHeader = (page: Page, color: string) =>
  expect(page.getByRole('banner')).toHaveCSS('background-color', color);

const SAVED = 'rgb(11, 110, 117)';
const FIRST = 'rgb(17, 34, 51)';

test('a preview follows its administrator until it is exited, and nobody else sees it', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'tomasz', '/branding');
  await expectHeader(page, SAVED);
  await primaryColor(page).fill('#112233');
  await button(page, 'Preview').click();
  await expectHeader(page, FIRST);
  await primaryColor(page).fill('#445566');
  await expectHeader(page, 'rgb(68, 85, 102)');
  await expectAccessible(page);

  // Exiting undoes the last edit only.
  await tab(page, 'Logo & Banner').click();
  await tab(page, 'Theme').click();
  await button(page, 'Exit preview').click();
  await expectHeader(page, SAVED);
  await expect(primaryColor(page)).toHaveValue('#112233');

  // A drag is one edit.
  await button(page, 'Preview').click();
  await page.getByRole('button', { name: /Primary color/ }).click();
  const colorBox = page.getByRole('dialog', { name: /Primary color/ });
  await colorBox.getByRole('slider', { name: 'Color' }).hover();
  await page.mouse.down();
  await page.mouse.move(0, 0, { steps: 5 });
  await page.mouse.up();
  await page.keyboard.press('Escape');
  await expect(primaryColor(page)).toHaveValue('#FFFFFF');
  await button(page, 'Exit preview').click();
  await expect(primaryColor(page)).toHaveValue('#112233');

  await button(page, 'Preview').click();
  await menuLink(page, 'Tasks').click();
  await button(page, 'Back to branding').click();
  await expect(primaryColor(page)).toHaveValue('#112233');
  await menuLink(page, 'Tasks').click();
  await button(page, 'Revert').click();
  await expectHeader(page, SAVED);
  await expect(page.getByText('Preview', { exact: true })).toBeHidden();

  await page.goBack();
  await expect(primaryColor(page)).toHaveValue('#0B6E75');
  await primaryColor(page).fill('#112233');
  await button(page, 'Preview').click();
  await signOut(page, 'Tomasz');
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Confirm').click();
  await page.getByPlaceholder('User name or e-mail').fill('jun');
  await page.getByPlaceholder('Password').fill('jun');
  await button(page, 'Sign in').click();
  await expectHeader(page, SAVED);
  await expect(button(page, 'Exit preview')).toBeHidden();
});

test("a leaving administrator is asked, and colours are saved on top of a colleague's", async ({
  page,
  platform,
  browser,
}) => {
  await openAs(page, platform, 'tomasz', '/branding');
  await primaryColor(page).fill('#112233');
  const colleague = await (await browser.newContext({ baseURL: platform.url })).newPage();
  await openAs(colleague, platform, 'ada', '/branding');
  await colleague.getByRole('checkbox', { name: 'Use a secondary color' }).uncheck();
  await primaryColor(colleague).fill('#445566');
  await button(colleague, 'Save').click();
  await expect(colleague.getByText('successfully set')).toBeVisible();

  await menuLink(page, 'Tasks').click();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await button(page, 'Save').click();
  await expect(page.getByText('This has been changed elsewhere in the meantime')).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('successfully set')).toBeVisible();
  await menuLink(page, 'Tasks').click();
  await expect(page).toHaveURL(/tasks/);
  await page.goto('/branding');
  await expect(primaryColor(page)).toHaveValue('#112233');
  await expect(page.getByRole('checkbox', { name: 'Use a secondary color' })).not.toBeChecked();
});

test('a saved theme and icon reach every member, and a refused save says so', async ({
  page,
  platform,
  browser,
  expectedErrors,
}) => {
  expectedErrors.push(/422|ERR_FAILED/);
  await openAs(page, platform, 'tomasz', '/branding');
  const save = () => button(page, 'Save').click();
  await primaryColor(page).fill('#11223z');
  await save();
  await expect(page.getByText('Primary color: enter a color')).toBeVisible();
  await primaryColor(page).fill('#123');

  platform.control.fail('POST /spinup.json', { status: 422 });
  await save();
  await expect(page.getByText('Updating of the theme settings unsuccessful')).toBeVisible();
  await expect(primaryColor(page)).toHaveValue('#123');

  await page.getByRole('combobox', { name: 'Neutral palette' }).click();
  await page.getByRole('option', { name: 'brown' }).click();
  await tab(page, 'Logo & Banner').click();
  const icon = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 512, height: 512 });
    return canvas.toDataURL('image/png').split(',')[1] ?? '';
  });
  await page
    .locator('input[type=file]')
    .first()
    .setInputFiles({ name: 'i.png', mimeType: 'image/png', buffer: Buffer.from(icon, 'base64') });
  await expect(page.getByAltText('Icon').first()).toHaveAttribute('src', /^blob:/);
  await expectAccessible(page);
  await loseAnswer(page, /spinup/);
  await save();
  await expect(page.getByText('Theme settings successfully set')).toBeVisible();
  await expectHeader(page, FIRST);

  const member = await browser.newPage({ baseURL: platform.url, colorScheme: 'dark' });
  await openAs(member, platform, 'jun');
  await expectHeader(member, FIRST);
  const savedIcon = async () => {
    const settings = await member.request.get('/app_settings.json');
    return (await settings.json()).app_settings.app_icon_url;
  };
  expect(await savedIcon()).toMatch(/\/uploads\/.*png$/);
  await expect(member.getByRole('heading', { name: /^Welcome to/ })).toBeVisible();
  await expectAccessible(member);

  await button(page, 'Revert to original').first().click();
  await expect(page.getByAltText('Icon').first()).toHaveAttribute('src', /icon\.svg$/);
  await save();
  await expect.poll(savedIcon).toMatch(/\/uploads\/.*svg$/);
  await member.close();
});

test('only organisation administrators create home pages, from a template, and edit each by itself', async ({
  page,
  browser,
  platform,
}) => {
  const newBrowser = async () => (await browser.newContext({ baseURL: platform.url })).newPage();
  const teamAdmin = await newBrowser();
  await openAs(teamAdmin, platform, 'marisol', '/branding/homepage');
  await expect(teamAdmin).toHaveURL('/');
  await openAs(page, platform, 'tomasz', '/branding/homepage');
  await button(page, 'Create new Homepage').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText(
    'Your already have 2 active homepages and 1 inactive homepage.',
  );
  await button(dialog, 'Create from template').click();
  await expect(dialog.locator('iframe').contentFrame().getByAltText('App Logo')).toBeVisible();
  await button(dialog, 'Create plugin').click();
  await expect(dialog).toBeHidden();

  const label = page.getByRole('textbox', { name: 'Custom label' });
  const choose = async (name: RegExp) => {
    await page.getByRole('combobox', { name: /^Multiple HomePages/ }).click();
    await page.getByRole('option', { name }).click();
  };
  await expect(label, 'the new page').toHaveValue('');
  await choose(/Homepage 1/);
  await expect(label).toHaveValue('Home page: Harbour shop');
  await choose(/All members/);
  await label.fill('For everybody');
  await button(page, 'Save').click();
  await expect(page.getByText('Plugin successfully updated')).toBeVisible();
  await label.fill('Not saved');
  await expect(button(page, 'Save')).toBeVisible();
  await tab(page, 'Theme').click();
  await expect(dialog).toContainText('You have unsaved changes');
  await button(dialog, 'Cancel').click();
  await expect(label).toHaveValue('Not saved');
  await choose(/^Homepage 1/);
  await expect(label).toHaveValue('Home page: Harbour shop');
  await choose(/All members/);
  await expect(label).toHaveValue('Not saved');

  const member = await newBrowser();
  await openAs(member, platform, 'jun');
  const home = member.getByTitle('HomeScreen').contentFrame();
  await expect(home.getByRole('heading')).toHaveText('Welcome to Tarn & Thistle');
});
