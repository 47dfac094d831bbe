import { expect, it } from 'vitest';
import { inAppPath } from './inAppPath';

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
