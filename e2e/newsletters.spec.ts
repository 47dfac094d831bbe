import type { Page } from '@playwright/test';
import { pick } from './composer';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

const DAY = 24 * 60 * 60;
const ADDRESS = 'jun@tarn-thistle.example';

/** The accessibility check tries to run in the sandboxed previews. */
const BLOCKED = /Blocked script execution in 'about:srcdoc'/;

const settingsDialog = (page: Page) => page.getByRole('dialog', { name: 'Newsletter settings' });
const preview = (page: Page) => settingsDialog(page).frameLocator('iframe[title="Preview"]');

test('an administrator designs, tests and creates one newsletter, which is then sent', async ({
  page,
  platform: { control, ...platform },
  expectedErrors,
}) => {
  expectedErrors.push(BLOCKED, /needs a (room|subject)/);
  await openAs(page, platform, 'ada', '/newsletter');
  await button(page, 'Add new newsletter').click();
  const dialog = settingsDialog(page);
  await button(dialog, 'Create newsletter').click();
  await expect(dialog.getByRole('alert')).toHaveText('A newsletter needs a room');
  for (const room of ['Bees', 'Upper gardens']) {
    await dialog.getByRole('combobox', { name: /room posts/ }).fill(room);
    await page.getByRole('option', { name: room }).click();
  }
  await dialog.getByRole('combobox', { name: 'Frequency' }).click();
  await page.getByRole('option', { name: 'Daily' }).click();
  await expect(dialog.getByRole('combobox', { name: /Day of week/ })).toBeHidden();
  await dialog.getByRole('textbox', { name: 'Time' }).fill('00:15');
  await expect(dialog.getByText(/^Daily on \w+ at 12:15 AM$/)).toBeVisible();
  await expect(preview(page).getByText('End of the posts')).toBeVisible();
  await expectAccessible(page);

  await button(dialog, 'About attachments').click();
  await button(page.getByRole('dialog').last(), 'Got it').click();
  await dialog.getByText('Include posts attachments').click();
  await expect(dialog.getByRole('checkbox', { name: 'Include posts attachments' })).toBeChecked();

  await button(dialog, 'Edit template').click();
  const editor = page.getByRole('dialog', { name: 'Design editor' });
  await button(editor, 'Heading').first().click();
  await page.keyboard.press('Escape');
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await button(editor, 'Done').click();
  await expect(preview(page).getByRole('heading')).toBeVisible();

  await button(dialog, 'Send').click();
  await expect(page.getByText('Digest test email sending has failed')).toBeVisible();
  await expect(dialog.getByText('This e-mail address is incomplete.')).toBeVisible();
  await dialog.getByRole('textbox', { name: 'Test Email' }).fill(ADDRESS);
  await button(dialog, 'Send').click();
  await expect(page.getByText('has been successfully sent')).toBeVisible();
  expect(control.mails.at(-1)).toMatchObject({ to: ADDRESS, subject: 'New weekly digest' });
  expect(control.mails.at(-1)?.html).toContain('<h2');

  const subject = dialog.getByRole('textbox', { name: 'Subject' });
  await subject.fill('');
  await button(dialog, 'Create newsletter').click();
  await expect(dialog.getByRole('alert')).toHaveText('A newsletter needs a subject');
  await subject.fill('Hive news');
  const respond = control.hold('CreateNewsletter');
  await button(dialog, 'Create newsletter').dblclick();
  respond();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('button', { name: /^Bees Upper gardens Daily/ })).toHaveCount(1);
  expect(control.calls('CreateNewsletter')).toHaveLength(3);

  control.advanceClock(DAY);
  control.advanceClock(10);
  expect(control.mails.at(-1)).toMatchObject({ subject: 'Hive news' });
});

test('a saved newsletter shows its posts and what was sent, and is switched off', async ({
  page,
  platform: { control, ...platform },
  expectedErrors,
}) => {
  expectedErrors.push(BLOCKED, /Failed on request/);
  await openAs(page, platform, 'ada', '/newsletter');
  const card = page.getByRole('article').filter({ hasText: 'Lakeside news' });
  await card.getByRole('switch').click();
  await expect(card.getByRole('switch')).not.toBeChecked();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expectAccessible(page);

  await card.getByRole('button', { name: /^Lakeside news/ }).click();
  const dialog = settingsDialog(page);
  await expect(preview(page).getByText('We are buying the old boathouse')).toBeVisible();
  await dialog.getByRole('textbox', { name: 'Subject' }).fill('Unsaved');
  control.fail('GetNewsletterJobs', { times: 1 });
  await button(dialog, 'View schedule').click();
  const history = page.getByRole('dialog', { name: 'Send history' });
  await button(history, 'Try again').click();
  await expect(history.getByText('No digest')).toBeHidden();
  await history.getByRole('button', { name: /^Sent/ }).click();
  const sent = page.getByRole('dialog', { name: 'Sent e-mail' });
  await expect(sent).toContainText(ADDRESS);
  await expect(sent.frameLocator('iframe').getByText('The ferry has a new')).toBeVisible();
  await expectAccessible(page);
  await button(sent, 'Close').click();
  await button(history, 'Close').click();
  await expect(dialog.getByRole('textbox', { name: 'Subject' })).toHaveValue('Unsaved');

  // A late success closes its own dialog, not one that was opened since.
  const respond = control.hold('UpdateNewsletter');
  await button(dialog, 'Save newsletter').click();
  await button(dialog, 'Close').click();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Confirm').click();
  await button(page, 'Add new newsletter').click();
  const saved = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('UpdateNewsletter')),
  );
  respond();
  await saved;
  await expect(dialog.getByRole('textbox', { name: 'Subject' })).toHaveValue('New weekly digest');
});

test("a room's owner adds a newsletter to it", async ({ page, platform }) => {
  await openAs(
    page,
    platform,
    'marisol',
    `/rooms/${platform.control.room('Upper gardens').id}/details`,
  );
  await page.getByRole('button', { name: /newsletter$/ }).click();
  await expect(settingsDialog(page)).toContainText('Upper gardens');
  await button(settingsDialog(page), 'Create newsletter').click();
  await expect(settingsDialog(page)).toBeHidden();
  await expect(page.getByRole('button', { name: /^Weekly on/ })).toBeVisible();
});

test('a save keeps what a colleague has changed since the dialog opened', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/newsletter');
  const card = page.getByRole('article').filter({ hasText: 'Lakeside news' });
  await card.getByRole('button', { name: /^Lakeside news/ }).click();
  const dialog = settingsDialog(page);
  await dialog.getByRole('textbox', { name: 'Subject' }).fill('From the lake');
  await pick(dialog.getByRole('combobox', { name: /^Select which room/ }), 'Ideas');

  const send = (query: string, variables = {}) =>
    requestAs(page, platform, 'ada', query, variables);
  const stored = async () => {
    const fields = 'id subjectText settings roomAssociated { id }';
    const { getAllNewsletters: all } = await send(`{ getAllNewsletters { ${fields} } }`);
    return all.map(({ settings, ...rest }: { settings: string }) => ({
      ...rest,
      settings: JSON.parse(settings),
    }));
  };
  const [{ id, subjectText, settings }] = await stored();
  const input = {
    newsletterId: id,
    subjectText: `${subjectText}!`,
    settings: { ...settings, dayOfWeek: 'TU' },
    roomIds: [platform.control.room('Bees').id],
  };
  await send(
    'mutation ($input: UpdateNewsletterInput!) { updateNewsletter(input: $input) { id } }',
    { input },
  );

  await page.keyboard.press('Escape');
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  // They both changed the subject: the member hears of it before their own replaces the other.
  await button(dialog, 'Save newsletter').click();
  await expect(page.getByText('This has been changed elsewhere in the meantime.')).toBeVisible();
  expect((await stored())[0]).toMatchObject({ subjectText: input.subjectText });
  await button(dialog, 'Save newsletter').click();
  await expect(dialog).toBeHidden();
  expect((await stored())[0]).toMatchObject({
    subjectText: 'From the lake',
    settings: { dayOfWeek: 'TU', time: settings.time },
    roomAssociated: [{ id: platform.control.room('Ideas').id }, { id: input.roomIds[0] }],
  });
});
