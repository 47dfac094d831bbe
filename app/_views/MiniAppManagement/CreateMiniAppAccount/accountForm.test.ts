/*
 * Checks accountInput() with a complete form, then with the same form after its secret key was
 * edited.
 */
import { MiniAppAdminLevel, MiniAppSecurityType } from 'app/types';
import { expect, test } from 'vitest';
import { accountInput, emptyForm } from './accountForm';

test('an account is only created with the keys that the cloud has accepted', () => {
  const form = {
    ...emptyForm,
    accountName: 'Labs',
    awsAccessKey: 'id',
    awsSecretKey: 'key',
    verification: { access: 'id', secret: 'key', domains: ['tarn.com'] },
    selectedDomain: 'tarn.com',
    accountSecurity: MiniAppSecurityType.admin,
    accountAdminLevel: MiniAppAdminLevel.super,
    miniAppSecurity: MiniAppSecurityType.group,
    miniAppAdminLevel: MiniAppAdminLevel.all,
  };
  expect(accountInput(form)).toMatchObject({ access: 'id', secret: 'key', domain: 'tarn.com' });
  // The verification still holds 'key', so the edited secret no longer matches and no request is
  // built, although every field is filled in.
  expect(accountInput({ ...form, awsSecretKey: 'key, edited' })).toBeUndefined();
});
