import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type { PlatformControl } from '../platform/server';
import { changeForm, composer, publish, titleInput } from './composer';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

test.use({ timezoneId: 'America/Los_Angeles' });

const ROOM = 'Events & outings';
/** The form of its posts, and its question. */
const EVENT = 5;
const ANSWER = 504;
const now = new Date();
/** Noon UTC, some months from now. */
const noon = (months: number, day: number) =>
  Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, day, 12) / 1000;
const isoDay = (seconds: number) => new Date(seconds * 1000).toISOString().slice(0, 10);

const publishEvent = ({ control }: { control: PlatformControl }, title: string, value: object) =>
  control
    .colleague('thandi')
    .publishPost({ room: ROOM, title, form: { event_datetime: { value } } });
const cell = (page: Page, day: number) =>
  page.locator(`[role=cell][data-date="${isoDay(noon(0, day))}"]`);

test.beforeEach(({ page }) => page.clock.setSystemTime(noon(0, now.getUTCDate()) * 1000));

test('the calendar pages, filters by room, follows new events and opens a post', async ({
  page,
  platform,
}) => {
  const regatta = publishEvent(platform, 'Regatta', { start_datetime: noon(1, 15) });
  await openAs(page, platform, 'jun', '/calendar');
  await button(page, 'Next').click();
  await expect(page.getByText('Regatta')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'List' }).click();

  const thandi = platform.control.colleague('thandi');
  const concert = publishEvent(platform, 'Concert', { start_datetime: noon(1, 16) });
  await expect(page.getByText('Concert')).toBeVisible();
  const event_datetime = { value: { start_datetime: noon(1, 17) } };
  thandi.editPost(concert.id, { title: 'Organ recital', form: { event_datetime } });
  await expect(page.getByText('Organ recital')).toBeVisible();
  thandi.deletePost(concert.id);
  await expect(page.getByText('Organ recital')).toBeHidden();
  for (const title of ['Choir', 'Chess']) {
    const recurring = { repeat: 'daily', interval: 1, count: 3 };
    publishEvent(platform, title, { start_datetime: noon(1, 10), recurring });
    await expect(page.getByText(title, { exact: true })).toHaveCount(3);
  }
  await expectAccessible(page);

  const legendEntry = page.getByRole('list', { name: 'Rooms' }).getByRole('button', { name: ROOM });
  await legendEntry.click();
  await expect(page.getByText('Regatta')).toBeHidden();
  await legendEntry.click();
  await page.locator('.calendar-event', { hasText: 'Regatta' }).press('Enter');
  await expect(page.getByRole('dialog').getByText('Add to my calendar')).toBeVisible();
  thandi.editPost(regatta.id, { title: 'Spring regatta' });
  await expect(page.locator('.calendar-event', { hasText: 'Spring regatta' })).toHaveCount(1);
  thandi.deletePost(regatta.id);
  await expect(page.locator('.calendar-event', { hasText: 'Regatta' })).toHaveCount(0);
});

test('an answer to a shown event asks for no events', async ({ page, platform }) => {
  const event = publishEvent(platform, 'Regatta', { start_datetime: noon(1, 15) });
  const socket = page.waitForEvent('websocket');
  await openAs(page, platform, 'jun', '/calendar');
  await button(page, 'Next').click();
  await expect(page.getByText('Regatta')).toBeVisible();
  const searches = platform.control.calls('SearchForEvents').length;
  const notice = (await socket).waitForEvent('framereceived', ({ payload }) =>
    String(payload).includes('"title":"Regatta"'),
  );
  const answer = 'mutation ($input: SetViewerInputInput!) { setViewerInput(input: $input) { id } }';
  const input = { postId: event.id, formFieldId: ANSWER, value: 'Attending' };
  await requestAs(page, platform, 'ada', answer, { input });
  await notice;
  platform.control.colleague('thandi').editPost(event.id, { title: 'Sailing' });
  await expect(page.getByText('Sailing')).toBeVisible();
  expect(platform.control.calls('SearchForEvents')).toHaveLength(2 * searches);
});

test("a room's page keeps an all-day event's day, offers its feed, and a drag starts an event", async ({
  page,
  platform,
  request,
}) => {
  // Midnight in Tokyo, which is the day before in Los Angeles.
  const start_datetime = noon(0, 12) - 21 * 3600;
  const fair = { start_datetime, allDayChecked: true, creator_timezone: 'Asia/Tokyo' };
  const { roomId } = publishEvent(platform, 'Fair &amp; fun', fair);
  await openAs(page, platform, 'thandi', `/rooms/${roomId}/details?page=events`);
  await expect(cell(page, 12).getByText('Fair & fun')).toBeVisible();

  const download = page.waitForEvent('download');
  await button(page, 'Download .ics').click();
  const day = isoDay(noon(0, 12)).replaceAll('-', '');
  expect(await readFile(await (await download).path(), 'utf8')).toContain(
    `DTSTART;VALUE=DATE:${day}\r\nDTEND;VALUE=DATE:${Number(day) + 1}\r\nSUMMARY:Fair & fun`,
  );
  const feedUrl = `${platform.url}/loops/${roomId}/calendars.ics`;
  expect((await request.get(feedUrl)).status()).toBe(401);
  const authorization = `Basic ${btoa('thandi:thandi')}`;
  await expect(await request.get(feedUrl, { headers: { authorization } })).toBeOK();
  await button(page, 'Google Calendar').click();
  await expect(page.getByRole('dialog', { name: `Sync ${ROOM}` })).toContainText(feedUrl);
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  // Forms may call their date field anything.
  const field = { type: 'event_datetime', name: 'held_on', label: { input: 'When' } };
  await changeForm(page, platform, [{ ...field, required: true }], EVENT);
  const from = { sourcePosition: { x: 8, y: 8 }, targetPosition: { x: 20, y: 8 }, steps: 5 };
  await cell(page, 9).dragTo(cell(page, 10), from);
  await expect(titleInput(page)).toHaveValue('New Event');
  await expect(composer(page).getByRole('checkbox', { name: 'All Day Event' })).toBeChecked();
  await expect(composer(page).getByRole('textbox', { name: 'Event Date' })).toHaveValue(/\/09\//);
  // It is complete, though nothing was typed.
  await publish(page);
});

test('a failed month says so and can be retried', async ({ page, platform }) => {
  publishEvent(platform, 'Regatta', { start_datetime: noon(0, 15) });
  platform.control.fail('SearchForEvents');
  await openAs(page, platform, 'jun', '/calendar');
  await expect(page.getByText('Some events could not be loaded.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByText('Regatta')).toBeVisible();
});

test('the default view applies even if the plugins load after the calendar', async ({
  page,
  platform,
}) => {
  platform.control.addPlugin('CalendarDefaultView', { location: 'main', viewType: 'list' });
  const release = platform.control.hold('GetPlugins');
  await openAs(page, platform, 'jun', '/calendar');
  await expect(page.getByRole('tab', { name: 'Month', selected: true })).toBeVisible();
  release();
  await expect(page.getByRole('tab', { name: 'List', selected: true })).toBeVisible();
});

test('in German the weeks start on Monday', async ({ page, platform }) => {
  await requestAs(page, platform, 'jun', 'mutation { setLanguage(code: "de-DE") }');
  await openAs(page, platform, 'jun', '/calendar');
  await expect(page.getByRole('columnheader').first()).toContainText('Montag');
});
