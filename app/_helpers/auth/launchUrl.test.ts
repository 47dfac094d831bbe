import { expect, test } from 'vitest';
import { parseLaunchUrl } from './launchUrl';

const read = (url: string) => parseLaunchUrl(url, 'com.brivell.connect');

test.each([
  ['combrivellconnect://post/5?tab=a%20b#end', '/post/5?tab=a%20b#end'],
  ['combrivellconnect:/post/5', '/post/5'],
  ['ComBrivellConnect://', '/'],
  ['combrivellconnect:////other.example/x', '/other.example/x'],
  ['combrivellconnect://home?session_key=a&tab=1&shared_key=b&quibMainUrl=c', '/home?tab=1'],
])('%s opens %s', (url, path) => {
  expect(read(url)?.path).toBe(path);
});

test('parses the session keys, server, error and SSO redirect', () => {
  const query =
    'session_key=a%2Bb&shared_key=c&quibMainUrl=acme.example&error_msg=No+access&tmpSsoRedirect=https%3A%2F%2Fx.example%2F%3Fa%3D1';
  expect(read(`combrivellconnect://?${query}`)).toEqual({
    path: '/',
    sessionKey: 'a+b',
    sharedKey: 'c',
    server: 'acme.example',
    errorMessage: 'No access',
    continuation: 'https://x.example/?a=1',
  });
});

test('ignores URLs with another scheme', () => {
  expect(read('https://acme.example/')).toBeUndefined();
  expect(read('combrivellconnectx://home')).toBeUndefined();
});
