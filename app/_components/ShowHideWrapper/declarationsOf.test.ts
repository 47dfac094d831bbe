/*
 * Checks that tags, entities and a tag cut off at the end are removed, and that undefined becomes
 * empty.
 */
import { expect, test } from 'vitest';
import { declarationsOf } from './declarationsOf';

test.each([
  ['color: red;', 'color: red;'],
  ['<p>color:&nbsp;red;</p><p>opacity: 0.5</p>', 'color: red;opacity: 0.5'],
  ['content: &quot;R&amp;D&quot;', 'content: "R&D"'],
  ['color: red; <script', 'color: red;'],
  [undefined, ''],
])('%s', (stored, plain) => {
  expect(declarationsOf(stored)).toBe(plain);
});
