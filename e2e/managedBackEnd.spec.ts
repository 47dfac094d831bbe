import type { Page } from '@playwright/test';
import { composer, startPost, textEditor, titleInput } from './composer';
import { button } from './controls';
import { openAs } from './members';
import { expect, moveToManagedBackEnd, test } from './test';

test('the managed back end delivers posts live, reconnects, and ends an expired session', async ({
  page,
  platform: { control, ...platform },
}) => {
  const appSyncUri = `${platform.url}/graphql/managed`;
  control.settings({ graphql_settings: { useAppSync: true, appSyncUri, appSyncApiKey: 'key' } });
  const sockets = new Set<string>();
  page.on('websocket', (socket) => sockets.add(new URL(socket.url()).pathname));
  const publish = (title: string) =>
    control.colleague('greta').publishPost({ room: 'Glassworks', title });
  const firstRow = page.getByRole('listitem').first();

  await openAs(page, platform, 'jun');
  await expect(page.getByRole('button', { name: 'Mark all read' })).toBeVisible();
  await expect.poll(() => control.calls('PostPublishedInHomefeed')).not.toHaveLength(0);
  publish('Kiln three is warm');
  await expect(firstRow).toContainText('Kiln three is warm');
  expect([...sockets]).toEqual(['/graphql/managed/realtime']);

  control.dropSockets();
  publish('Sent during the outage');
  await expect(firstRow).toContainText('Sent during the outage', { timeout: 10_000 });
  publish('Sent after the outage');
  await expect(firstRow).toContainText('Sent after the outage');

  control.expireSessions();
  control.dropSockets();
  await expect(page).toHaveURL(/\/log(in|out)/, { timeout: 10_000 });
});

test('an expired session ends as soon as the settings say so, whether or not the own server is up', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/503/);
  moveToManagedBackEnd(platform);
  await page.route(/\/graphql\?/, (route) => route.fulfill({ status: 503 }));
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas' });
  await page.route('**/app_settings.json', (route) => route.fulfill({ body: 'Back soon' }));
  platform.control.expireSessions();
  await titleInput(page).fill('Plum');
  await expect(composer(page).getByText('Draft not saved')).toBeVisible();

  await page.unroute('**/app_settings.json');
  await titleInput(page).fill('Plum cake');
  await expect(page).toHaveURL(/login/);
  await openAs(page, platform, 'jun');
  await button(page, 'New post').click();
  await expect(titleInput(page)).toHaveValue('Plum cake');
});

const toggle = (page: Page) => page.getByRole('button', { name: 'Use the managed back end' });

test('a managed back end that refuses is never switched on, and support can leave it', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  const refusing = { appSyncAvailable: true, appSyncUri: `${platform.url}/nowhere` };
  platform.control.settings({ graphql_settings: refusing });
  await openAs(page, platform, 'appsupport');
  await toggle(page).click();
  await expect(page.getByRole('alert')).toHaveText(/That did not work/);
  expect(platform.control.calls('TurnOnAppSync')).toEqual([]);

  // It even refuses valid sessions, which must not sign out those who can leave it.
  const refusal = { message: 'Please sign in', extensions: { code: 'UNAUTHENTICATED' } };
  await page.route(refusing.appSyncUri, (route) => route.fulfill({ json: { errors: [refusal] } }));
  platform.control.settings({ graphql_settings: { ...refusing, useAppSync: true } });
  await page.reload();
  await expect(page.getByText('Please contact')).toBeVisible();
  await toggle(page).click();
  await expect(page.getByRole('button', { name: 'Mark all read' })).toBeVisible();
});

test('an open page goes on when the organisation changes its API key, or leaves', async ({
  page,
  platform: { control, ...platform },
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  const service = { useAppSync: true, appSyncUri: `${platform.url}/graphql/managed` };
  control.settings({ graphql_settings: { ...service, appSyncApiKey: 'old' } });
  await openAs(page, platform, 'jun');
  await expect.poll(() => control.calls('PostPublishedInHomefeed')).not.toHaveLength(0);
  await startPost(page, { room: 'Ideas', title: 'Plum' });
  await expect(composer(page).getByText('Draft Saved!')).toBeVisible();

  control.settings({ graphql_settings: { ...service, appSyncApiKey: 'new' } });
  control.dropSockets();
  await expect.poll(() => control.calls('PostPublishedInHomefeed').length).toBeGreaterThan(1);
  control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln three is warm' });
  await expect(page.getByRole('listitem').first()).toContainText('Kiln three is warm');

  const release = control.hold('UpdatePostDraft');
  await titleInput(page).fill('Plum cake');
  await expect.poll(() => control.calls('UpdatePostDraft')).toHaveLength(1);
  const settingsRead = () => control.calls('GET /app_settings.json').length;
  const before = settingsRead();
  control.settings({ graphql_settings: { ...service, useAppSync: false, appSyncApiKey: '' } });
  control.dropSockets();
  await textEditor(page).pressSequentially('With cream');
  // While the save is under way, the old connection goes on asking.
  await expect.poll(settingsRead).toBeGreaterThan(before + 1);
  release();
  await expect(page.getByText('What you were writing is kept')).toBeVisible();
  await expect(textEditor(page)).toHaveText('With cream');
  await expect(titleInput(page)).toHaveValue('Plum cake');
  control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln four is warm' });
  await expect(page.getByRole('listitem').first()).toContainText('Kiln four is warm');
});
