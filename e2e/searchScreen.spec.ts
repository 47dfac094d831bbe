import type { Locator, Page } from '@playwright/test';
import { tab } from './controls';
import { JUN, openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

const FROST = 'Frost tonight: cover the lower beds before you go';

const keywordBox = (page: Page) => page.getByRole('textbox', { name: 'Enter keyword' });
const chips = (page: Page) => page.getByRole('group', { name: 'Active filters' }).locator('> *');
const combobox = (page: Page, name: string) => page.getByRole('combobox', { name });
const query = (page: Page) => () => decodeURI(page.url().replace(/^[^?]*\??/, ''));

async function choose(page: Page, name: string, option: string) {
  await combobox(page, name).click();
  await page.getByRole('option', { name: option }).click();
}

/** By keyboard: scrolling to the control folds the header, which moves it mid-click. */
async function check(control: Locator) {
  await control.press('Space');
  await expect(control).toBeChecked();
}

test('a keyword is searched as typed, and a hashtag in a result starts its own search', async ({
  page,
  platform,
}) => {
  const searched = () => JSON.stringify(platform.control.calls('GetSearchResults'));
  await openAs(page, platform, 'jun', '/search?q=');
  await keywordBox(page).fill('R&D + 5%');
  await page.keyboard.press('Enter');
  await expect(chips(page)).toHaveText(['R&D + 5%', 'Type: All']);
  await expect.poll(searched).toContain('"q=R%26D %2B 5%25&adv_sort_relevance=1&"');
  expect(platform.control.calls('GetSearchResults')).toHaveLength(1);
  await page.reload();
  await expect(keywordBox(page)).toHaveValue('R&D + 5%');

  await chips(page).first().click();
  await expect(keywordBox(page)).toBeFocused();
  await keywordBox(page).fill('lower beds');
  await page.getByRole('link', { name: FROST }).click();
  await expectAccessible(page);
  await page.getByRole('article').getByRole('button', { name: '# frost' }).first().click();
  await expect(keywordBox(page)).toHaveValue('#frost');

  // The row's link drops the fragment, which holds the hashtag.
  await tab(page, 'Most relevant').click();
  await page.getByRole('link', { name: FROST }).click();
  await expect(page).toHaveURL(/posts\/\d+\?q=#frost&adv_sort_relevance=1&$/);
  await page.goBack();
  await expect(page).toHaveURL('/search?q=#frost&adv_sort_relevance=1&');
  await page.goBack();
  await expect(keywordBox(page)).toHaveValue('lower beds');
});

test("a form's fields filter the search, and come back from its URL", async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/search');
  await expect(combobox(page, 'Filter options')).toHaveText('All');
  const copy = 'mutation { copyForm(input: { formId: 2, name: "Cupping" }) { id } }';
  await requestAs(page, platform, 'ada', copy);
  await choose(page, 'Filter options', 'Cupping');
  await choose(page, 'Filter options', 'Tasting');
  await page
    .getByRole('group', { name: 'Day' })
    .getByRole('textbox', { name: 'Start date' })
    .fill('01/31/2020');
  await choose(page, 'Level', 'Buyers');
  await combobox(page, 'Teas').fill('assam');
  await page.getByRole('option', { name: 'Assam' }).click();
  await check(page.getByRole('checkbox', { name: 'Blind tasting' }));
  await combobox(page, 'Hosts').fill('hoshino');
  await page.getByRole('option', { name: JUN }).click();
  await check(page.getByRole('radio', { name: 'Tap' }));
  await check(page.getByRole('checkbox', { name: 'Fruit' }));
  await check(page.getByRole('checkbox', { name: 'Bread' }));
  await page.getByRole('textbox', { name: 'Venue' }).fill('Lakeside office');
  await expectAccessible(page);
  await page.getByRole('textbox', { name: 'Max' }).fill('9');
  // Not a click: scrolling up to the tab unfolds the header, which moves the tab mid-click.
  await tab(page, 'Results').press('Enter');

  const expected = [
    'Type: Tasting',
    'Day: [2020-01-31 TO *]',
    'Level: Buyers',
    'Teas: Assam',
    'Blind tasting: true',
    'Hosts: Jun Hoshino',
    'Source: Tap',
    'Served with: Fruit OR Bread',
    'Venue: Lakeside office',
    'Seats: [* TO 9]',
  ];
  await expect(chips(page)).toHaveText(expected);
  await expect
    .poll(query(page))
    .toContain('snack=Fruit||Bread&venue=Lakeside office&seats=[* TO 9]');
  await page.reload();
  await expect(chips(page)).toHaveText(expected);

  await page.getByRole('button', { name: 'Remove filter Venue' }).click();
  await tab(page, 'Filters').click();
  await expect(page.getByRole('textbox', { name: 'Venue' })).toHaveValue('');
  await expect(page.getByRole('textbox', { name: 'Start date' })).toHaveValue('01/31/2020');
  await expect(page.getByRole('checkbox', { name: 'Bread' })).toBeChecked();
  for (const picked of ['Assam', JUN]) {
    await expect(page.getByRole('tabpanel').getByText(picked, { exact: true })).toBeVisible();
  }

  await tab(page, 'Results').click();
  await page.getByRole('button', { name: 'Remove filter Type' }).click();
  await expect(chips(page)).toHaveText(['Type: All']);
});

test('additional options open for a URL that uses them, and closing clears them', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/search?adv_members=4&adv_has_file=1');
  await tab(page, 'Filters').click();
  await expect.poll(() => platform.control.calls('GetUsersInfoByIds')).toHaveLength(1);
  await expect(combobox(page, 'Attachments')).toHaveText('Files');
  await choose(page, 'Attachments', 'Images');
  await choose(page, 'Rooms', 'Upper gardens');
  await page.getByRole('textbox', { name: 'To', exact: true }).fill('02/01/2030');
  await page.getByRole('checkbox', { name: 'Include archived content' }).check();
  await expect
    .poll(query(page))
    .toMatch(
      /^adv_members=4&adv_has_image=1&adv_loops=\d+&adv_end=2030-02-01&adv_include_archived=true$/,
    );
  await expectAccessible(page);

  await page.getByRole('switch', { name: 'Additional filter options' }).click();
  await expect.poll(query(page)).toBe('');
});

test('on a phone a hashtag shows its results, and Back from a room restores them', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await openAs(page, platform, 'jun');
  await page.getByRole('link', { name: FROST }).click();
  await page.getByRole('article').getByRole('button', { name: '# frost' }).first().click();
  await expect(keywordBox(page)).toBeInViewport();
  await page.getByRole('link', { name: FROST }).click();
  await page.getByRole('article').getByRole('link', { name: 'Upper gardens' }).click();
  await expect(page).toHaveURL(/rooms/);
  await page.goBack();
  await page.goBack();
  await expect(keywordBox(page)).toBeInViewport();
  await expect(chips(page)).toHaveText(['#frost', 'Type: All']);
});
