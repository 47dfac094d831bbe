import { pick, publish, publishButton, startPost } from './composer';
import { button } from './controls';
import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

test.use({ timezoneId: 'Asia/Tokyo' });

test('form fields are filled, published, read back and edited', async ({ page, platform }) => {
  const picker = (name: string) => page.getByRole('combobox', { name });
  const input = (name: string) => page.getByRole('textbox', { name, exact: true });
  await openAs(page, platform, 'jun');
  const form = await startPost(page, {
    room: 'The tea school',
    folder: 'Sessions',
    title: 'Greens',
  });
  await expect(picker('Level')).toHaveText('Beginners');

  // A button text alone is not a contact.
  await input('Button text').fill('Ask the host');
  await publishButton(page).click();
  for (const name of ['Day', 'Teas', 'Whom to ask']) {
    await expect(form.getByText(`${name} is required`).first()).toBeVisible();
  }

  await expect(input('Day')).toBeInViewport();

  await input('Day').fill('05/05/2099');
  await pick(picker('Teas'), 'Sencha');
  await pick(picker('Teas'), 'Matcha');
  await pick(picker('Cost centre'), 'Office');
  await pick(picker('Cost centre'), 'Shops');
  await form.getByRole('checkbox', { name: 'Blind tasting' }).check();
  await pick(picker('Hosts'), 'Niall');
  await input('Name').fill('Water');
  await input('Value').fill('70 °C');
  await form.getByRole('button', { name: 'Add more' }).click();
  await expect(input('Name').last()).toBeFocused();
  await input('Seats').fill('12');
  await input('Seats').selectText();
  // The refused letter leaves the old number selected.
  await page.keyboard.type('x8');
  await expect(input('Seats')).toHaveValue('8');
  await pick(picker('Member or room'), 'Bees');
  await pick(picker('Unique IDs'), 'greens-1');
  await expect(picker('Folder (only folders with the same form)')).toBeVisible();
  await picker('To be completed first').click();
  const course = page
    .getByRole('option')
    .filter({ hasNotText: /Searching|No Options/ })
    .last();
  const courseId = await course.innerText();
  await course.click();
  await expectAccessible(page);
  await publish(page);

  const post = page.getByRole('article');
  for (const text of [
    'the day before',
    '05/05/2099',
    'Beginners',
    'Sencha',
    'Matcha',
    'Shops',
    'Yes',
    '@niall',
  ]) {
    await expect(post.getByText(text)).toBeVisible();
  }
  await expect(post.getByText('Score sheets')).toBeHidden();
  await expect(post.getByText('Office', { exact: true })).toBeHidden();
  await expect(post.getByRole('textbox', { name: 'Water' })).toHaveValue('70 °C');
  await expect(post.getByRole('button', { name: 'Ask the host' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const save = page.getByRole('button', { name: 'Publish changes' });
  await expect(input('Day')).toHaveValue('05/05/2099');
  await expect(input('Value').first()).toHaveValue('70 °C');
  for (const chip of ['Sencha', '@niall', 'Bees', 'greens-1', courseId]) {
    await expect(post.getByText(chip, { exact: true })).toBeVisible();
  }
  await expect(save).toBeDisabled();

  await picker('Level').click();
  await page.getByRole('option', { name: 'Shop staff' }).click();
  await pick(picker('Teas'), 'Bancha');
  // Crossing the phone breakpoint, as turning a phone does, keeps the edit.
  await page.setViewportSize({ width: 400, height: 800 });
  await expect(page.getByRole('separator', { name: /list/i })).toBeHidden();
  await expect(picker('Level')).toHaveText('Shop staff');
  await page.setViewportSize({ width: 1300, height: 800 });
  await save.click();
  await expect(save).toBeHidden();
  for (const text of ['Shop staff', 'Sencha', 'Bancha', '@niall', '05/05/2099']) {
    await expect(post.getByText(text)).toBeVisible();
  }
});

test('an amount is read as a whole, and holds up the post until it can be', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Kitchen table', folder: 'Recipes', title: 'Toast' });
  const cost = page.getByRole('textbox', { name: 'Cost of the ingredients' });
  await cost.pressSequentially('1,23,4.5');
  await publishButton(page).click();
  await expect(cost).toBeFocused();
  await expect(cost).toHaveAccessibleDescription('Enter a number such as 12.50.');
  await page.keyboard.press('Escape');
  await button(page, 'Keep draft').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(cost).toBeFocused();
  await cost.fill('');
  await cost.pressSequentially('1,234.567');
  await publish(page);
  await expect(page.getByRole('article').getByText('$1,234.56')).toBeVisible();

  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(cost).toHaveValue('1234.56');
  await cost.fill('.7');
  await page.getByRole('button', { name: 'Publish changes' }).click();
  await expect(page.getByRole('article').getByText('$0.70')).toBeVisible();
});
