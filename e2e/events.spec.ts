import type { Page } from '@playwright/test';
import { changeForm, publish, publishButton, startPost } from './composer';
import { button, menuLink } from './controls';
import { openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

test.use({ timezoneId: 'Europe/Berlin' });

const PICNIC = { room: 'Events & outings', folder: 'Calendar', title: 'Picnic' };

async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
  await expect(page.getByRole('listbox')).toBeHidden();
}

test('a custom rule moves the event, and its series keeps its time over a clock change', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'thandi');
  const form = await startPost(page, PICNIC);
  // A Wednesday; the clocks change on the 29th.
  await form.getByRole('textbox', { name: 'Event Date' }).fill('03/25/2043');
  await form.locator('input[type=time]').nth(0).fill('10:00');
  await form.locator('input[type=time]').nth(1).fill('11:00');
  await page.getByRole('combobox', { name: 'Repeat' }).click();
  await expectAccessible(page);
  await page.getByRole('option', { name: 'Daily', exact: true }).click();
  await choose(page, 'Repeat', 'Custom');
  const dialog = page.getByRole('dialog', { name: 'Custom repeat' });
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(form.getByRole('textbox', { name: 'Last day' })).toHaveValue('04/24/2043');

  await choose(page, 'Reminder alerts', 'Custom hours before event');
  await form.getByRole('spinbutton', { name: 'Hours' }).fill('3');
  await form.getByRole('checkbox', { name: 'Prevent cancellations' }).check();
  await form.getByRole('spinbutton', { name: 'Places' }).fill('12');
  await expectAccessible(page);

  await choose(page, 'Repeat', 'Custom');
  await button(page, 'WE').click();
  await expect(button(page, 'OK')).toBeDisabled();
  await button(page, 'MO').click();
  await dialog.getByText('occurrences').click();
  await expect(dialog.getByRole('spinbutton', { name: 'Number of occurrences' })).toBeFocused();
  await dialog.getByRole('spinbutton', { name: 'Number of occurrences' }).fill('3');
  await expectAccessible(page);
  await button(page, 'OK').click();
  await button(page, 'Confirm').click();
  await expect(form.getByRole('textbox', { name: 'Event Date' })).toHaveValue('03/23/2043');

  const id = await publish(page);
  await expect(
    page.getByText('Repeats weekly on Monday; Run until it reaches 3 occurrences;'),
  ).toBeVisible();
  await expect(page.getByText('12 seats remaining')).toBeVisible();

  await page.goto(page.url().replace(/\d+$/, String(id + 1)));
  await expect(page.getByText('Monday March 30, 2043')).toBeVisible();
  await expect(page.getByText('10:00 AM - 11:00 AM CEST')).toBeVisible();
  await button(page, 'Edit').click();
  await page.getByRole('menuitem', { name: 'All future occurrences' }).click();
  await button(page, 'Confirm').click();
  await page.getByRole('textbox', { name: /^Title/ }).fill('Barbecue');
  await page.getByRole('button', { name: 'Publish changes' }).first().click();
  // High enough for both rows of the list.
  await page.setViewportSize({ width: 1300, height: 1700 });
  await expect(page.getByText(/^Barbecue$/)).toHaveCount(3);

  // Occurrences may have been answered, so a change that can delete them is confirmed first.
  await button(page, 'Edit').click();
  await page.getByRole('menuitem', { name: 'All future occurrences' }).click();
  await button(page, 'Confirm').click();
  await choose(page, 'Repeat', 'Does not repeat');
  await page.getByRole('button', { name: 'Publish changes' }).first().click();
  await expect(page.getByRole('dialog')).toContainText('together with the answers');
  await button(page, 'Confirm').click();
  await expect(page.getByText(/^Barbecue$/)).toHaveCount(2);
});

test('an all-day event falls on the same day further west', async ({ page, platform, browser }) => {
  await openAs(page, platform, 'thandi');
  const form = await startPost(page, PICNIC);
  await form.getByRole('checkbox', { name: 'All Day Event' }).check();
  await form.getByRole('textbox', { name: 'Event Date' }).fill('03/25/2043');
  const id = await publish(page);

  const west = await browser.newPage({ timezoneId: 'America/Los_Angeles' });
  await openAs(west, platform, 'jun', `/home/posts/${id}`);
  await expect(west.getByText('Wednesday March 25, 2043')).toBeVisible();
  await expect(west.getByText('Wed Mar 25, 2043')).toBeVisible();
  await west.close();
});

test('an all-day event that is over where it was made takes answers further west', async ({
  platform,
  browser,
}) => {
  const timezoneId = 'Pacific/Honolulu';
  const today = new Date().toLocaleDateString('sv', { timeZone: timezoneId });
  const value = {
    allDayChecked: true,
    // No day begins and ends earlier.
    creator_timezone: 'Pacific/Kiritimati',
    start_datetime: Date.parse(`${today}T00:00+14:00`) / 1000,
  };
  const thandi = platform.control.colleague('thandi');
  const { id } = thandi.publishPost({ ...PICNIC, form: { event_datetime: { value } } });
  const west = await browser.newPage({ timezoneId });
  await openAs(west, platform, 'jun', `${platform.url}/home/posts/${id}`);
  await expect(west.getByRole('listitem').filter({ hasText: 'Picnic' })).toBeVisible();
  await expect(west.getByText('Past event')).toBeHidden();
  await button(west, 'Attending').click();
  await expect(button(west, 'Attending')).toBeDisabled();
  await west.reload();
  await expect(button(west, 'Attending')).toBeDisabled();
  await west.close();
});

test('a series keeps its days, hours and answers when it is edited from another time zone', async ({
  page,
  platform,
}) => {
  const value = {
    // A Monday morning; in Berlin it is still Sunday.
    start_datetime: Date.parse('2043-03-16T09:00+13:00') / 1000,
    end_datetime: Date.parse('2043-03-16T10:00+13:00') / 1000,
    creator_timezone: 'Pacific/Auckland',
    reminders: [-1],
    recurring: { repeat: 'weekly', interval: 1, weekDays: 'MO', count: 4 },
  };
  const thandi = platform.control.colleague('thandi');
  const { id } = thandi.publishPost({ ...PICNIC, form: { event_datetime: { value } } });
  const stored = async () => {
    const posts = [0, 1, 2, 3].map((index) => `p${index}: getPost(postId: ${id + index}) { ...P }`);
    const query = `{ ${posts} } fragment P on Post { content { form } }`;
    const found: Record<string, { content: { form: string } }> = await requestAs(
      page,
      platform,
      'thandi',
      query,
    );
    return Object.values(found).map(({ content }) => {
      const { event_datetime, viewer_input } = JSON.parse(content.form);
      const { start_datetime, reminders } = event_datetime.value;
      return { start_datetime, reminders, answer: viewer_input.value.viewer_input };
    });
  };
  await openAs(page, platform, 'thandi', `/home/posts/${id}`);
  // The organiser's panel below has one too.
  await button(page, 'Attending').first().click();
  await button(page, /all future/).click();
  const answers = async () => (await stored()).map(({ answer }) => answer);
  await expect.poll(answers).toEqual(Array(4).fill('Attending'));
  const before = await stored();

  await expect(page.getByText('Sunday March 15, 2043')).toBeVisible();
  await expect(page.getByText(/^Repeats weekly on Monday;.* \(Pacific\/Auckland\)$/)).toBeVisible();
  await button(page, 'Edit').click();
  await page.getByRole('menuitem', { name: 'All' }).click();
  await button(page, 'Confirm').click();
  const day = page.getByRole('textbox', { name: 'Event Date (Pacific/Auckland)' });
  await expect(day).toHaveValue('03/16/2043');
  await expect(page.locator('input[type=time]').first()).toHaveValue('09:00');
  await expect(page.getByRole('combobox', { name: 'Repeat' })).toHaveText('Weekly on Monday');
  await choose(page, 'Reminder alerts', '1 hour before event');
  await button(page, 'Publish changes').click();
  await expect(day).toBeHidden();
  expect(await stored()).toEqual(before.map((one) => ({ ...one, reminders: [60] })));
});

test('what a wrong date or an empty number stands for is never published', async ({
  page,
  platform,
}) => {
  // So low that the messages come first under the bar with the button.
  await page.setViewportSize({ width: 400, height: 640 });
  await openAs(page, platform, 'thandi');
  const form = await startPost(page, PICNIC);
  const start = form.getByRole('textbox', { name: 'Event Date' });
  await start.fill('1/20/2043');
  await publishButton(page).click();
  await expect(start).toBeFocused();
  await expect(form.getByText('Enter a date as MM/DD/YYYY.')).toBeInViewport({ ratio: 1 });
  await form.getByText('Accept no answers').scrollIntoViewIfNeeded();
  await expect(start).not.toBeInViewport();
  await publishButton(page).click();
  await expect(start).toBeInViewport({ ratio: 1 });

  await start.fill('01/20/2043');
  const end = form.getByRole('textbox', { name: 'to', exact: true });
  await expect(end).toHaveValue('01/20/2043');
  await end.fill('');
  await choose(page, 'Repeat', 'Daily');
  const lastDay = form.getByRole('textbox', { name: 'Last day' });
  await lastDay.fill('2/19/2043');
  await form.getByText('occurrences').click();
  const count = form.getByRole('spinbutton', { name: 'Number of occurrences' });
  await count.fill('');
  await publishButton(page).click();
  // Nothing asks for what belongs to the other choice.
  await expect(count).toBeFocused();
  await expect(form.getByText('Please fill in this field.')).toBeInViewport({ ratio: 1 });
  await form.getByText('on:').click();
  // The choice takes the focus along a moment later.
  await expect(lastDay).toBeFocused();
  await lastDay.fill('02/19/2043');
  const places = form.getByRole('spinbutton', { name: 'Places' });
  await places.pressSequentially('12.5');
  await publishButton(page).click();
  await expect(places).toBeFocused();
  await expect(places).toHaveAccessibleDescription('Enter a number such as 12.');
  await places.press('Backspace');
  await places.press('Backspace');
  const id = await publish(page);

  const query = `{ getPost(postId: ${id}) { content { form } } }`;
  const { content } = (await requestAs(page, platform, 'thandi', query)).getPost;
  expect(JSON.parse(content.form)).toMatchObject({
    event_datetime: {
      value: { end_datetime: null, recurring: { until: '2043-02-19', count: null } },
    },
    viewer_input: { value: { max_responses: 12 } },
  });
});

test('an event has the date that its form shows, and an edit is held up by a wrong one', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'thandi');
  await startPost(page, PICNIC);
  await publish(page);
  await expect(page.getByText('Event date')).toBeVisible();

  await button(page, 'Edit').click();
  const publishChanges = button(page, 'Publish changes');
  await expect(publishChanges).toBeDisabled();
  const start = page.getByRole('textbox', { name: 'Event Date' });
  await start.fill('1/20/2043');
  await publishChanges.click();
  await expect(start).toBeFocused();
  const question = page.getByRole('dialog');
  for (const _ of ['asked', 'and asked again']) {
    await menuLink(page, 'Home').click();
    await expect(question).toContainText('unsaved changes');
    await button(question, 'Cancel').click();
    await expect(question).toBeHidden();
    await expect(publishChanges).toBeEnabled();
  }
});

test('an event that needs no date has one only while it is entered', async ({ page, platform }) => {
  await openAs(page, platform, 'thandi');
  await changeForm(page, platform, [
    { type: 'event_datetime', name: 'event_datetime', label: { input: 'When' } },
  ]);
  await startPost(page, { room: 'Kitchen table', folder: 'This and that', title: 'Some day' });
  const date = page.getByRole('textbox', { name: 'Event Date' });
  await expect(date).toHaveValue('');
  await publish(page);
  const shown = page.getByRole('article').getByText('Event date');
  await expect(page.getByRole('article')).toBeVisible();
  await expect(shown).toBeHidden();

  for (const day of ['01/20/2043', '']) {
    await button(page, 'Edit').click();
    await date.fill(day);
    await button(page, 'Publish changes').click();
    await expect(date).toBeHidden();
    await expect(shown).toBeVisible({ visible: day !== '' });
  }
  await page.reload();
  await expect(page.getByRole('article')).toBeVisible();
  await expect(shown).toBeHidden();
});
