import { expect, it } from 'vitest';
import { hashingOf, withClientSecretFile, withMd5 } from './authServerSettings';

it.each([
  [{}, undefined, false],
  [{ hash_type: 'text', hash: 'md5' }, 'text', false],
  [withMd5(true), 'mysql', true],
  [withMd5(false), 'mysql', false],
])('reads the hashing of %j', (settings, type, isMd5) => {
  expect(hashingOf(settings)).toEqual({ type, isMd5 });
});

it('takes only client-secret files', () => {
  const file = { web: { client_id: 'id', client_secret: 'key', auth_uri: 'https://a.example' } };
  expect(withClientSecretFile(file)).toEqual({
    client_secret_json: file,
    client_id: 'id',
    client_secret: 'key',
  });
  expect(withClientSecretFile({ type: 'service_account' })).toBeUndefined();
});
