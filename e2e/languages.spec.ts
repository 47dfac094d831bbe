import { startPost } from './composer';
import { button, menuLink } from './controls';
import { expireSession, JUN, openAs, profileButton, requestAs } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

test('a text is changed for everybody, a refused change stays typed, and a language is added', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed on request|exists already|ERR_FAILED/);
  await openAs(page, platform, 'ada', '/languages');
  await page.getByRole('textbox', { name: 'Find a phrase' }).fill('menu calendar');
  const grid = page.getByRole('grid', { name: 'Language Admin' });
  const cell = grid
    .getByRole('row', { name: /menu_calendar/ })
    .getByRole('gridcell')
    .nth(2);
  await expect(cell).toHaveText('Calendar');
  await expectAccessible(page);
  const type = async (text: string) => {
    await cell.dblclick();
    await cell.getByRole('textbox').fill(text);
    await page.keyboard.press('Enter');
  };

  platform.control.fail('UpdateLanguageValue', { times: 2 });
  const refuse = platform.control.hold('UpdateLanguageValue');
  await type('Replaced');
  await type('Refused');
  refuse();
  await expect(page.getByRole('alert')).toBeVisible();
  // It waits to be corrected or sent again.
  await expect(cell.getByRole('textbox')).toHaveValue('Refused');

  await type('Diary');
  await expect(page.getByText('The text was saved.')).toBeVisible();
  // A new search shows the rows as they are cached.
  await page.getByRole('textbox', { name: 'Find a phrase' }).fill('diary');
  await expect(cell).toHaveText('Diary');
  // An emptied text gives way to the original one.
  await type('');
  await expect(cell).toHaveText('Calendar');

  const changeElsewhere = (value: string) =>
    requestAs(
      page,
      platform,
      'appsupport',
      'mutation ($input: UpdateLanguageValueInput!) { updateLanguageValue(input: $input) }',
      { input: { key: 'menu_calendar', languageId: 1, value } },
    );
  await changeElsewhere('Dates');
  await cell.dblclick();
  await expect(cell.getByRole('textbox')).toHaveValue('Dates');
  await page.keyboard.press('Escape');
  await changeElsewhere('Days');
  const slow = platform.control.hold('GetAvailableLanguages');
  await cell.dblclick();
  await cell.getByRole('textbox').fill('Agenda');
  slow();
  await expect(page.getByText('This has been changed elsewhere in the meantime')).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(cell).toHaveText('Agenda');

  // A slow save holds up neither the next edit nor what it shows.
  const release = platform.control.hold('UpdateLanguageValue');
  await type('Planner');
  const german = cell.locator('xpath=following-sibling::*[@role="gridcell"][1]');
  await german.dblclick();
  await german.getByRole('textbox').fill('Planer');
  await page.keyboard.press('Enter');
  await expect(german).toHaveText('Planer');
  release();
  await expect(cell).toHaveText('Planner');

  await openAs(page, platform, 'jun');
  await expect(page.getByRole('treeitem', { name: 'Planner' })).toBeVisible();

  await openAs(page, platform, 'ada', '/languages');
  await button(page, 'Add a language').click();
  const dialog = page.getByRole('dialog');
  const fill = async (name: string, code: string, region: string) => {
    await dialog.getByRole('textbox', { name: 'Language name' }).fill(name);
    await dialog.getByRole('textbox', { name: 'Language code' }).fill(code);
    await dialog.getByRole('textbox', { name: 'Language region' }).fill(region);
    await button(dialog, 'Save').click();
  };
  await fill('Deutsch', 'de', 'DE');
  await expect(dialog.getByRole('alert')).toContainText('could not be added');
  // The server adds it, but the answer gets lost.
  await loseAnswer(page, 'CreateNewLanguage');
  await fill('Deutsch (Schweiz)', 'de', 'CH');
  await expect(dialog).toBeHidden();
  await expect(
    page.getByRole('columnheader', { name: "3: 'Deutsch (Schweiz)' de-CH" }),
  ).toBeVisible();
});

test('a text that is being typed outlives Back and the end of the session', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/languages');
  await menuLink(page, 'Bookmarks').click();
  await page.goBack();
  const cell = page
    .getByRole('row', { name: /menu_calendar/ })
    .getByRole('gridcell')
    .nth(2);
  await page.getByRole('textbox', { name: 'Find a phrase' }).fill('menu calendar');
  await cell.dblclick();
  await cell.getByRole('textbox').fill('Diary');
  await page.evaluate(() => window.history.forward());
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await expect(cell.getByRole('textbox')).toHaveValue('Diary');

  await expireSession(page, platform.control);
  await openAs(page, platform, 'ada', '/languages');
  await expect(cell.getByRole('textbox')).toHaveValue('Diary');
  expect(platform.control.calls('UpdateLanguageValue')).toHaveLength(0);
  await page.keyboard.press('Enter');
  await expect(page.getByText('The text was saved.')).toBeVisible();
});

test("a visitor reads the organisation's first language", async ({ page, platform }) => {
  platform.control.languages.reverse();
  await page.goto('/');
  await expect(button(page, 'Anmelden')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');
});

test.describe('in a German browser', () => {
  test.use({ locale: 'de-DE' });

  test('each member reads and types in the language of their settings', async ({
    page,
    platform,
  }) => {
    await requestAs(page, platform, 'jun', 'mutation { setLanguage(code: "de-DE") }');
    const signIn = async (username: string) => {
      await page.getByPlaceholder('User name or e-mail').fill(username);
      await page.getByPlaceholder('Password').fill(username);
      await button(page, 'Sign in').click();
    };
    await page.goto('/');
    await signIn('jun');
    await expect(page.getByText(/^vor \d+ Minuten$/).first()).toBeVisible();
    await profileButton(page, JUN).click();
    await page.getByRole('menuitem', { name: 'Abmelden' }).click();

    await signIn('ada');
    await expect(page.getByText(/^\d+ minutes ago$/).first()).toBeVisible();
    await startPost(page, { room: 'Kitchen table', folder: 'Recipes' });
    const cost = page.getByRole('textbox', { name: 'Cost of the ingredients' });
    await cost.fill('1,200');
    await cost.blur();
    await expect(cost).toHaveValue('1200');
  });
});
