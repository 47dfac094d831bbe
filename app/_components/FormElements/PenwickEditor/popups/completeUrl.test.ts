import { expect, test } from 'vitest';
import { completeUrl } from './completeUrl';

test.each([
  [' tea.example/a ', 'https://tea.example/a'],
  ['intranet:8080/a', 'https://intranet:8080/a'],
  ['jun@tea.example', 'mailto:jun@tea.example'],
  ['tel:123', 'tel:123'],
  ['/rooms/3', '/rooms/3'],
  ['JavaScript:alert(1)', undefined],
])('%s', (typed, url) => {
  expect(completeUrl(typed)).toBe(url);
});
