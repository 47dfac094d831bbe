import type { Page } from '@playwright/test';
import { button, tab } from './controls';
import { openAs } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

const KIM = 'kim@else.example';
const TAKEN = 'This address already belongs to a member.';

const drawer = (page: Page) => page.getByRole('region', { name: 'Invite people' });
const address = (page: Page) => drawer(page).getByRole('textbox', { name: 'E-mail address' });
const send = (page: Page) => button(drawer(page), 'Send invitations');

test('an invited colleague follows the mailed link to the rooms of their group', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await button(page, 'Invite people').click();
  await expect(address(page)).toBeFocused();
  await page.keyboard.type(KIM);
  await drawer(page).getByRole('textbox', { name: 'First name' }).fill('Kim');
  await expect(drawer(page).getByText('AccountRole')).toBeHidden();
  await tab(page, 'Groups').click();
  await drawer(page).getByRole('combobox', { name: 'Groups' }).click();
  const glassworks = page.getByRole('option', { name: 'Glassworks' });
  await expect(glassworks).toBeVisible();
  // Jun can only pass on groups of his own.
  await expect(page.getByRole('option', { name: 'Dispatch' })).toBeHidden();
  await glassworks.click();
  await expectAccessible(page);
  await send(page).click();
  await expect(page.getByText('Your invitations have been sent.')).toBeVisible();
  await expect(address(page)).toHaveCount(0);

  await page.context().clearCookies();
  await page.evaluate(() => [localStorage, sessionStorage].map((storage) => storage.clear()));
  await page.goto(platform.control.linkMailedTo(KIM));
  await page.locator('[name=password]').fill('heather');
  await page.getByRole('textbox', { name: 'Repeat the password' }).fill('heather');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('navigation').getByText('Glassworks')).toBeVisible();
  await expect(button(page, 'Kim')).toBeVisible();
});

test('an address counts only as it is on screen, and each row keeps its own', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const { control } = platform;
  await openAs(page, platform, 'ada', '/membermanagement#invite');
  const release = control.hold('SearchForMemberByEmail');
  await address(page).fill(KIM);
  await expect.poll(() => control.calls('SearchForMemberByEmail').length).toBe(1);
  await address(page).fill('jun@tarn-thistle.example');
  await button(page, 'Add more').click();
  await address(page).last().fill('lee@');
  // What is said about the address moves the button, but not from under the pointer.
  await button(page, 'Add more').click();
  await address(page).nth(1).fill('lee@else.example');
  await expect(send(page)).toBeDisabled();
  release();
  await expect(page.getByText(TAKEN)).toBeVisible();
  await drawer(page).getByRole('textbox', { name: 'First name' }).fill('Lee');

  // A click right after typing still counts that text.
  await address(page).last().fill(KIM);
  await loseAnswer(page, 'SendUserInvites');
  await send(page).click();
  await expect(page.getByText('Your invitations have been sent.')).toBeVisible();
  expect(control.calls('SendUserInvites').map(({ variables }) => variables)).toEqual([
    {
      input: {
        inviteUsers: [
          { email: 'lee@else.example', firstName: 'Lee', accountRole: 'none' },
          { email: KIM, accountRole: 'none' },
        ],
        roomIds: [],
        groupIds: [],
      },
    },
  ]);
  // What could not be sent is left to be corrected.
  await expect(address(page)).toHaveCount(1);
  await expect(address(page)).toHaveValue('jun@tarn-thistle.example');
  await button(drawer(page), 'Remove').click();
  await expect(send(page)).toBeDisabled();
});

test('a refused invitation stays in the drawer, which closes with its tab', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/membermanagement#invite');
  await address(page).fill(KIM);
  const lastName = drawer(page).getByRole('textbox', { name: 'Last name' });
  await lastName.fill('Larch');
  platform.control.fail('SendUserInvites', { message: 'The mail server is down' });
  await send(page).click();
  await expect(page.getByText('The mail server is down')).toBeVisible();
  await page.route(/graphql/, async (route) => {
    const isSending = route.request().postData()?.includes('SendUserInvites');
    await (isSending
      ? route.fulfill({ json: { data: { sendUserInvites: false } } })
      : route.fallback());
  });
  await send(page).click();
  await expect(page.getByText('That did not work.')).toBeVisible();
  await page.setViewportSize({ width: 400, height: 800 });
  await button(page, 'Search').click();
  await button(page.getByRole('dialog'), 'Cancel').click();
  await expect(lastName).toHaveValue('Larch');

  await page.setViewportSize({ width: 1300, height: 800 });
  await tab(page, 'Members').click();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Confirm').click();
  await expect(address(page)).toHaveCount(0);
});
