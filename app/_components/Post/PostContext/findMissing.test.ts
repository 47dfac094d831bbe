import type { Form } from 'app/vantor/hooks/forms';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { expect, test } from 'vitest';
import { findMissing } from './findMissing';
import type { ChangedContent } from './types';

const form = {
  fields: [
    { name: 'when', required: true, label: { post: 'When' } },
    { name: 'place', required: false, label: { post: 'Where' } },
    { name: 'text', required: true, label: { post: '', input: 'Text' } },
  ],
} as Form;
const saved = {
  id: 1,
  content: { title: 'Walk', form: { when: { value: { start: 1 } }, text: { value: 'Hello' } } },
} as KnownPost;

const TITLE = 'Title is required';

test.each<[string, string[], ChangedContent, KnownPost | null]>([
  ['an untouched post is valid', [], {}, saved],
  ['a new one misses everything', [TITLE, 'When is required', 'Text is required'], {}, null],
  ['an emptied title is missing', [TITLE], { title: '' }, saved],
  ['so is one of spaces', [TITLE], { title: '  ' }, saved],
  ['the placeholder title counts as missing', [TITLE], { title: 'Untitled' }, saved],
  ['an emptied field is missing', ['Text is required'], { form: { text: { value: '' } } }, saved],
  ['so is an emptied list', ['Text is required'], { form: { text: { value: [] } } }, saved],
  [
    'and one of removed files',
    ['Text is required'],
    { form: { text: { value: [{ id: 1, deleted: true }] } } },
    saved,
  ],
  [
    'parts of a value are missing when undefined, but not when null',
    ['When [start, zone] is required'],
    { form: { when: { value: { start: undefined, end: null, zone: undefined } } } },
    saved,
  ],
])('%s', (_, messages, content, post) => {
  const missing = findMissing({ state: { content }, saved: post, form });
  expect(missing.map(({ message }) => message)).toEqual(messages);
});
