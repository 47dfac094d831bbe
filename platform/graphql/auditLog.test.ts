/*
 * Sends one mutation twice, once accepted and once refused, and compares the audit log before and
 * after.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('the log tells what administrators did, but no secrets and no refused attempts', async () => {
  const { request, store } = inProcess();
  const before = store.auditLog.all().length;
  const input = { type: 'ldap', name: 'Staff', settings: { dn_password: 'heather' } };
  const create =
    'mutation Create($input: CreateAuthServerInput!) { createAuthServer(input: $input) { id } }';
  await request('appsupport', create, { input });
  await expect(request('jun', create, { input })).rejects.toThrow();

  // Earlier entries are cut off. The array must match in length too, so an entry for the refused
  // call would fail here.
  const added = store.auditLog.all().slice(before);
  expect(added).toMatchObject([{ action: 'createAuthServer', object: 'settings' }]);
  expect(JSON.stringify(added)).not.toContain('heather');
});
