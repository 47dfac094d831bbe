import { inEnglish } from 'app/_translate/inEnglish';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { expect, test } from 'vitest';
import { findErrors } from './findErrors';
import type { ChangedContent, PostEditorState } from './types';

const form = {
  fields: [
    { name: 'when', type: 'event_datetime', required: true, label: { post: 'When' } },
    { name: 'place', type: 'input', required: false, label: { post: 'Where' } },
    { name: 'text', type: 'textarea', required: true, label: { post: '', input: 'Text' } },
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
  [
    'an event must not end before it starts',
    ['When: the end is before the start'],
    { form: { when: { value: { start_datetime: 7200, end_datetime: 3600 } } } },
    saved,
  ],
  [
    'a series must not end before it starts',
    ['When: the series ends before it starts'],
    {
      form: {
        when: {
          value: { start_datetime: 2e9, recurring: { repeat: 'daily', until: '2030-01-01' } },
        },
      },
    },
    saved,
  ],
])('%s', (_, messages, content, post) => {
  const checked = { state: { content }, saved: post, form, isAdmin: false, translate: inEnglish };
  const missing = findErrors({ ...checked, eventEditMode: 'all' });
  expect(missing.map(({ message }) => message)).toEqual(messages);
});

test.each<[eventEditMode: 'all' | 'only_one', day: string, errors: object[]]>([
  ['all', '2029-12-31', [{ inputName: 'when' }]],
  ['only_one', '2029-12-31', []],
  ['all', '2033-05-18', []],
])('an edit of %s may leave an event of %s past the end of its series', (mode, day, errors) => {
  const eventOn = (start_datetime: number) => ({
    when: { value: { start_datetime, recurring: { repeat: 'daily', until: '2030-01-01' } } },
  });
  const occurrence = {
    ...saved,
    recurring: { isRecurring: true },
    content: {
      title: 'Walk',
      form: { text: { value: 'Hello' }, ...eventOn(Date.parse(day) / 1000) },
    },
  } as KnownPost;
  const checked = { saved: occurrence, form, isAdmin: false, translate: inEnglish };
  const state = { content: { form: eventOn(2e9) } };
  expect(findErrors({ ...checked, state, eventEditMode: mode })).toMatchObject(errors);
});

test('a field that the author cannot fill in is never missing', () => {
  const field = (name: string, more: object) => ({ name, type: 'input', required: true, ...more });
  const fields = [
    field('note', { type: 'label' }),
    field('answer', { type: 'viewer_input' }),
    field('number', { options: { default_value: ':post_id' } }),
    field('mug', { type: 'dataset_select', options: { data_set_id: null } }),
    field('size', { type: 'dropdown', values: '' }),
    field('price', { security: 'owners_only_create_edit' }),
  ].map((one) => ({ ...one, label: { post: one.name } }));
  const missingFor = (isAdmin: boolean) =>
    findErrors({
      state: {},
      saved,
      form: { fields } as Form,
      isAdmin,
      eventEditMode: 'only_one',
      translate: inEnglish,
    });
  expect(missingFor(false)).toEqual([]);
  expect(missingFor(true)).toMatchObject([{ inputName: 'price' }]);
});

test('a private post needs somebody to read it', () => {
  const errorsOf = (state: PostEditorState) =>
    findErrors({
      state: { content: { title: 'Walk' }, ...state },
      saved: null,
      isAdmin: false,
      needsRecipient: true,
      eventEditMode: 'all',
      translate: inEnglish,
    });
  expect(errorsOf({ recipientUserIds: [], recipientEmails: [] })).toMatchObject([
    { message: 'Add at least one recipient.' },
  ]);
  expect(errorsOf({ recipientEmails: ['ada@tea.example'] })).toEqual([]);
});
