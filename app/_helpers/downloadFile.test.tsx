/*
 * Checks the fallback of a late download: when `window.open` returns null, a link to the same URL
 * is clicked instead.
 */
import { expect, test, vi } from 'vitest';
import { downloadLate } from './downloadFile';

test('a file is downloaded in place when its tab is blocked', () => {
  vi.spyOn(window, 'open').mockReturnValue(null);
  const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
  downloadLate('https://files.example/members.csv');
  expect(click.mock.contexts).toMatchObject([{ href: 'https://files.example/members.csv' }]);
});
