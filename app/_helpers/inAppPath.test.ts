import { expect, it } from 'vitest';
import { inAppPath, leadsToSignOut } from './inAppPath';

it.each([
  ['/rooms/7?tab=files#top', '/rooms/7?tab=files#top'],
  ['/search?q=two words#ü b', '/search?q=two words#ü b'],
  ['rooms/7', '/rooms/7'],
  [`${window.location.origin}/rooms/7`, '/rooms/7'],
  [`${window.location.origin}//elsewhere.example`, '/elsewhere.example'],
  ['', '/'],
  [undefined, '/'],
  ['//elsewhere.example/rooms', '/'],
  ['/\\elsewhere.example', '/'],
  ['/\t/elsewhere.example', '/'],
  ['https://elsewhere.example', '/'],
  ['javascript:alert(1)', '/'],
])('%s leads to %s', (url, path) => {
  expect(inAppPath(url)).toBe(path);
});

it.each([
  '/logout?now=1',
  'logout',
  '/LogOut/',
  '/rooms/../logout',
  '/.//logout',
  '/log\tout',
  '/logout\0',
  '/logout ',
  `${window.location.origin}/logout#top`,
])('%s leads to the sign-out', (url) => {
  expect(leadsToSignOut(url)).toBe(true);
});

it.each(['/search?q=/logout', '/rooms/7', 'https://elsewhere.example/logout'])(
  '%s doesn’t',
  (url) => {
    expect(leadsToSignOut(url)).toBe(false);
  },
);
