/*
 * Checks who may see and change what belongs to Jun, member 4: the subscriptions, and a restricted
 * profile field.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('following a member shows in the subscriptions, which colleagues cannot touch', async () => {
  const { request } = inProcess();
  const list = '{ getSubscriptions(input: { userId: 4, type: "all" }) { users { id } } }';
  const drop = `mutation {
    removeSubscription(input: { userId: 4, type: "members", subscriptionId: 2 }) { users { id } }
  }`;
  await request('jun', 'mutation { subscribeToUser(userId: 2) { id } }');
  expect((await request('jun', list)).users).toContainEqual({ id: 2 });
  // Noor's attempts come before Jun's own removal, while the subscription to member 2 still
  // exists.
  for (const operation of [list, drop]) {
    await expect(request('noor', operation)).rejects.toThrow('Administrators');
  }
  expect((await request('jun', drop)).users).not.toContainEqual({ id: 2 });
});

test.each([
  ['jun', true],
  ['ada', true],
  ['noor', false],
])('a restricted profile field is sent to %s: %s', async (viewer, isSent) => {
  const profile = await inProcess().request(
    viewer,
    '{ getMemberProfile(userId: 4) { customFormFields } }',
  );
  // Searching the whole answer as text finds the restricted value wherever it appears. Jun and an
  // administrator get it, a colleague does not.
  expect(JSON.stringify(profile).includes('T-1004')).toBe(isSent);
});
