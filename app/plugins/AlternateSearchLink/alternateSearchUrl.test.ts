import { expect, test } from 'vitest';
import { alternateSearchUrl } from './alternateSearchUrl';

test.each([
  ['', ''],
  ['?q=annual%20report&type=post', 'annual report'],
  ['?q=R%26D', 'R%26D'],
  ['?q=%23c%2B%2B+100%25', '%23c%2B%2B 100%25'],
])('%j appends %j', (search, appended) => {
  const linkUrl = 'https://wiki.example/?find=';
  expect(alternateSearchUrl(linkUrl, search)).toBe(linkUrl + appended);
});

test('a link typed without its scheme leaves the app', () => {
  expect(alternateSearchUrl('wiki.example/?find=', '?q=tea')).toBe(
    'https://wiki.example/?find=tea',
  );
});
