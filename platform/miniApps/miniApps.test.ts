/*
 * Tests mini apps through requests, with a platform of its own for each test: deployments over
 * time, the keys of a new account, and who may manage an account's apps. The deployment test moves
 * the platform's clock instead of waiting, and checks the plugins in the store as well as the
 * answers to queries.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { CLOUD_KEYS } from './cloud';

const START = `mutation StartMiniAppTask($input: MiniAppByIdInput!) {
  startMiniAppTask(input: $input) { id }
}`;
const APPS = `query GetMiniApps($input: MiniAppInput!) {
  getMiniApps(input: $input) { apps { name status tasks { runningCount pendingCount } } }
}`;

test('a deployment takes a second, restores a deleted menu link, and can exceed the cloud', async () => {
  const platform = inProcess();
  const app = platform.store.miniApps.find(({ name }) => name === 'Van checklist');
  if (!app) throw new Error('The demo has no such app');
  const input = { accountId: app.accountId, miniAppId: app.id };
  const state = async () => {
    const { apps } = await platform.request('tomasz', APPS, { input: { accountId: 1 } });
    return apps.find((one: { name: string }) => one.name === app.name);
  };

  await platform.request('tomasz', START, { input: { ...input, taskCount: 3 } });
  expect(await state()).toMatchObject({ tasks: { runningCount: 0, pendingCount: 3 } });
  // A deployment ends in the first pass of advanceMiniApps whose time is later than the app's last
  // update.
  platform.advanceClock(2);
  expect(await state()).toMatchObject({ status: 'Running', tasks: { runningCount: 3 } });

  const links = () => platform.store.plugins.filter(({ label }) => label === app.name);
  const [link] = links();
  if (link) link.deleted = true;
  await platform.request('tomasz', START, { input: { ...input, taskCount: 3 } });
  platform.advanceClock(2);
  // offerApp adds a new plugin instead of reviving the deleted one, so both are found under the
  // app's name.
  expect(links()).toMatchObject([{ deleted: true }, { deleted: false, active: true }]);

  // 40 is above the cloud's capacity of 10. runningCount is set only when a deployment succeeds,
  // so the 3 containers from before remain.
  await platform.request('tomasz', START, { input: { ...input, taskCount: 40 } });
  platform.advanceClock(2);
  expect(await state()).toMatchObject({ status: 'Deployment failed', tasks: { runningCount: 3 } });
});

test('an account needs keys that the cloud knows, which the audit log hides', async () => {
  const platform = inProcess();
  // `secret` comes after the spread keys and replaces the known one, so the calls differ in
  // nothing else.
  const create = (secret: string) =>
    platform.request(
      'tomasz',
      `mutation ($input: CreateAWSMiniAppAccountInput!) { createAWSMiniAppAccount(input: $input) }`,
      {
        input: {
          ...CLOUD_KEYS,
          secret,
          name: 'Labs',
          domain: 'labs.tarn-thistle.com',
          manageAccount: { type: 'admin', value: 'super' },
          manageApps: { type: 'admin', value: 'app' },
        },
      },
    );
  await expect(create('guessed')).rejects.toThrow('refuses');
  await create(CLOUD_KEYS.secret);
  // Searches the whole log as text, so the key would be found in whatever field it stood.
  expect(JSON.stringify(platform.store.auditLog.all())).not.toMatch(CLOUD_KEYS.access);
});

test('an account’s apps are managed by those whom its rule names', async () => {
  const platform = inProcess();
  const [account] = platform.store.miniAppAccounts.all();
  if (!account) throw new Error('The demo has no account');
  const read = (username: string) =>
    platform.request(username, APPS, { input: { accountId: account.id } });

  await expect(read('marisol')).rejects.toThrow();
  await expect(read('tomasz')).resolves.toBeTruthy();
  // Changing the stored rule is enough: the same member who could read a moment ago is refused on
  // the next request.
  account.permissions.manageApps.value = 'super';
  await expect(read('tomasz')).rejects.toThrow('Super administrators only');
  await expect(read('ada')).resolves.toBeTruthy();
});
