import { describe, expect, it } from 'vitest';
import { applyTextEdit, isSecretKey, withoutSecrets } from './secrets';

const opened = {
  host: 'a.example',
  apiKey: 'k1',
  login: { user: 'reader', password: 'p1' },
  replicas: [{ host: 'b.example', password: 'p2' }],
  ports: [1, 2],
};
const shown = { host: 'a.example', login: { user: 'reader' }, ports: [1, 2] };

it('recognises the keys of secrets', () => {
  const keys = [
    'dn_password',
    'client_secret',
    'private_key_id',
    'apiKey',
    'refreshToken',
    'bind_pwd',
  ];
  expect(keys.filter((key) => !isSecretKey(key))).toEqual([]);
  expect(['x509cert', 'client_id', 'hash_type', 'username'].filter(isSecretKey)).toEqual([]);
});

it('leaves secrets out at any depth', () => {
  expect(withoutSecrets(opened)).toEqual(shown);
});

describe('an edit of the text', () => {
  const { host: _, ...withoutHost } = opened;
  it.each([
    ['keeps every secret', { ...shown, host: 'c.example' }, { ...opened, host: 'c.example' }],
    [
      'keeps the secrets of an edited object',
      { ...shown, login: { user: 'writer' } },
      { ...opened, login: { user: 'writer', password: 'p1' } },
    ],
    ['replaces a secret that was entered', { ...shown, apiKey: 'k2' }, { ...opened, apiKey: 'k2' }],
    ['deletes a removed key', { login: shown.login, ports: shown.ports }, withoutHost],
  ])('%s', (_, after, expected) => {
    expect(applyTextEdit(opened, { opened, before: shown, after })).toEqual(expected);
  });

  it('restores what was stored once an entered secret or a half-typed key is gone', () => {
    const before = { ...shown, apiKey: 'k', hos: 1 };
    const settings = { ...opened, apiKey: 'k', hos: 1 };
    expect(applyTextEdit(settings, { opened, before, after: shown })).toEqual(opened);
  });

  it('can keep removed keys, and what other controls changed meanwhile', () => {
    const settings = { ...opened, skip: true };
    const edit = { opened, before: shown, after: { ports: [3] }, keepsRemoved: true };
    expect(applyTextEdit(settings, edit)).toEqual({ ...opened, ports: [3], skip: true });
  });
});
