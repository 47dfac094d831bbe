import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { expect, it } from 'vitest';
import { hasCommentContentChanged } from './commentState';

const [a, b] = [{ id: 1 } as Attachment, { id: 2 } as Attachment];
const saved = { content: { body: 'text', attachments: [a, b] } };

it.each([
  ['an emptied text', { body: '' }, true],
  ['reordered files', { attachments: [b, a] }, true],
  ['a caption', { attachments: [a, { ...b, note: 'new' }] }, true],
  ['a renamed file', { attachments: [a, { ...b, name: 'new' }] }, false],
  ['an absent text', { body: undefined }, false],
])('judges %s', (_, changes, isChanged) => {
  const state = { content: { ...saved.content, ...changes } };
  expect(hasCommentContentChanged({ state, saved })).toBe(isChanged);
});
