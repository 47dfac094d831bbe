import { expect, test } from 'vitest';
import { isPdf } from './fileKind';

test.each([
  ['application/pdf', true],
  ['application/octet-stream', true],
  [null, true],
  ['file', true],
  ['text/html', false],
  ['text/html; name=application/pdf', false],
  ['image/svg+xml', false],
])('a file named like a PDF whose type is %s is shown as one: %s', (type, expected) => {
  expect(isPdf({ extension: 'pdf', type })).toBe(expected);
});
