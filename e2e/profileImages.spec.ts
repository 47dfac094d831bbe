import type { Page } from '@playwright/test';
import { button } from './controls';
import { JUN, openAs, profileButton } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

const picture = {
  name: 'me.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><path d="M0 0h8v8H0" fill="teal"/></svg>',
  ),
};
const uploaded = 'img[src*="/uploads/"]';

/** An iPhone's photo that was given another name. */
const photo = {
  name: 'me.jpg',
  mimeType: 'image/jpeg',
  buffer: Buffer.from('\0\0\0\x18ftypheic\0\0\0\0mif1heic'),
};

async function choose(page: Page, name: string, file = picture) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).press('Enter');
  await (await chooser).setFiles(file);
}

test('a member replaces and removes their picture and cover', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openAs(page, platform, 'jun', '/members/4/profile');
  await button(page, 'Edit').click();
  await expect(button(page, 'Remove the cover')).toBeDisabled();

  await choose(page, 'Choose a picture', photo);
  await expect(
    page.getByText('Some browsers can’t show this kind of picture: me.jpg'),
  ).toBeVisible();

  const release = platform.control.hold('POST /members/4.json');
  await loseAnswer(page, /members\/4\.json/);
  await choose(page, 'Choose a picture');
  await expect(page.getByText('Uploading the picture...')).toBeVisible();
  release();
  await expect(profileButton(page, JUN).first().locator(uploaded)).toBeVisible();
  // The picture may show before the answer to the request is there, which still keeps the page busy.
  await expect(page.getByText('Uploading the picture...')).toBeHidden();
  await expect(button(page, 'Choose a picture')).toBeFocused();

  platform.control.fail('UpdateUserBackgroundImage', { message: 'No' });
  await choose(page, 'Choose a cover');
  await expect(page.getByText('The cover picture could not be uploaded.')).toBeVisible();
  await expect(button(page, 'Remove the cover')).toBeDisabled();
  await choose(page, 'Choose a cover');
  await expect(page.getByRole('main').locator(uploaded)).toHaveCount(2);
  await expect(page.getByLabel('First name')).toBeVisible();
  await expect(page.getByText('@jun')).toBeHidden();
  await expectAccessible(page);

  for (const name of ['Remove the cover', 'Remove the picture']) {
    await button(page, name).click();
    await button(page, 'Confirm').click();
    await expect(button(page, name)).toBeDisabled();
  }
  await expect(page.locator(uploaded)).toHaveCount(0);
});

test('an administrator changes an alias; a refused one stays typed', async ({ page, platform }) => {
  await openAs(page, platform, 'tomasz', '/members/4/profile');
  await button(page, 'Edit').click();
  await expect(page.getByLabel('First name')).toBeVisible();
  await page.getByRole('main').getByRole('button', { name: 'Edit', exact: true }).click();
  await button(page, 'Confirm').click();
  const alias = page.getByRole('textbox', { name: 'Alias' });
  await expect(alias).toBeFocused();
  await expect(button(page, 'Save')).toBeHidden();

  await alias.fill('ada');
  await button(page, 'Save').click();
  await expect(page.getByText('Another member has this alias')).toBeVisible();
  await expect(alias).toHaveValue('ada');
  await expectAccessible(page);

  await alias.fill('');
  await alias.press('Enter');
  await expect(button(page, 'Create an alias')).toBeFocused();
  await page.keyboard.press('Enter');
  await alias.fill('hoshino');
  await alias.press('Enter');
  await expect(page.getByText('@hoshino')).toBeVisible();
});
