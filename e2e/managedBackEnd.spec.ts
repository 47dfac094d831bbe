import { openAs } from './members';
import { expect, test } from './test';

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
