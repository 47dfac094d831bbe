import { expect, test } from 'vitest';
import { inProcess } from './inProcess';

const badge = 'name: "Kind", associationType: user_attribute';
const award = 'badgeId: 1, userId: 4';

// Jun (id 4) is a regular member. Marisol administers a team, Tomasz the app, Ada everything.
const changes: [field: string, rejected: string, allowed: string][] = [
  ['turnOnAppSync', 'ada', 'appsupport'],
  ['turnOffAppSync', 'ada', 'appsupport'],
  ['reindexIndividual(input: { type: "room", id: 1 })', 'ada', 'appsupport'],
  ['setShowHideSetting(input: { name: "app-logo", value: {} }) { id }', 'tomasz', 'ada'],
  ['createPlugin(input: { type: "HomeBlurb" }) { id }', 'marisol', 'tomasz'],
  ['setPluginInactive(pluginId: 1) { id }', 'marisol', 'tomasz'],
  [`createBadge(input: { ${badge} }) { id }`, 'marisol', 'tomasz'],
  [`addBadgeToUser(input: { ${award}, showInProfile: true }) { id }`, 'jun', 'tomasz'],
  [`hideBadgeFromProfile(input: { ${award} }) { id }`, 'marisol', 'jun'],
  [`removeBadgeFromUser(input: { ${award} }) { id }`, 'jun', 'tomasz'],
  [`updateBadge(input: { id: 1, ${badge} }) { id }`, 'marisol', 'tomasz'],
  ['deleteBadge(badgeId: 1) { id }', 'marisol', 'tomasz'],
  ['resetClientTutorials(userId: 4) { id }', 'marisol', 'jun'],
];

test('each mutation is rejected for the role just below the one it requires', async () => {
  const { request } = inProcess();
  for (const [field, rejected, allowed] of changes) {
    await expect(request(rejected, `mutation { ${field} }`), field).rejects.toMatchObject({
      extensions: { code: 'FORBIDDEN' },
    });
    await expect(request(allowed, `mutation { ${field} }`), field).resolves.toBeTruthy();
  }
});
