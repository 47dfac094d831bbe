import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { expect, test } from 'vitest';
import { hasDropped, receiveForm, withDropped, withForm } from './receiveForm';
import type { FormEntries, PostEditorState } from './types';

const field = (name: string, type = 'input', security = 'all') =>
  ({ id: name.length, name, type, security }) as FormField;
const form = (...fields: FormField[]) => ({ id: 3, fields });
const post = (entries: FormEntries) => ({ id: 1, form: { id: 3 }, content: { form: entries } });
const [place, reason] = [field('place'), field('reason')];
const filled = { place: { value: 'Barn' }, reason: { value: 'Rain' } };

test.each<[string, Partial<PostEditorState>, FormEntries, FormField[], FormEntries, unknown[]]>([
  ['typed text', { content: { form: filled } }, {}, [place], { place: filled.place }, ['Rain']],
  ['saved text', {}, filled, [place], {}, ['Rain']],
  [
    'text whose field has become one of another kind',
    { content: { form: filled } },
    filled,
    [place, field('reason', 'date')],
    { place: filled.place },
    ['Rain'],
  ],
  ['an emptied field', { content: { form: { reason: { value: ' ' } } } }, filled, [place], {}, []],
  [
    'text in a field that only administrators may fill in now',
    { content: { form: filled } },
    filled,
    [place, field('reason', 'input', 'owners_only')],
    { place: filled.place },
    ['Rain'],
  ],
  [
    "the form's own choice",
    { content: { form: filled }, presets: { form: filled } },
    {},
    [place],
    { place: filled.place },
    [],
  ],
])('a removed field: %s', (_, state, saved, fields, entries, removed) => {
  const written = {
    state: { ...state, form: form(place, reason) },
    saved: post(saved) as KnownPost,
    isAdmin: false,
  };
  const received = receiveForm(written, form(...fields));
  expect(received.state.content?.form).toEqual(entries);
  expect(received.saved?.content?.form).not.toHaveProperty('reason');
  expect(received.state.removed?.map(({ value }) => value)).toEqual(removed);
});

test('what stands in a removed field returns with it, if it can be sent', () => {
  const who = field('who', 'mention');
  const saved = post({ ...filled, who: { value: [{ user_id: 5, alias: 'jun' }] } }) as KnownPost;
  const written = { state: { form: form(place, reason, who) }, saved };
  const removed = receiveForm({ ...written, isAdmin: false }, form(place));
  const { state } = receiveForm({ ...removed, isAdmin: false }, form(place, reason, who));
  expect(state.content?.form).toEqual({ reason: filled.reason });
  expect(state.removed?.map((entry) => entry.field)).toEqual([who]);
});

test('a saved text that an answer has dropped is still there once the form arrives', () => {
  const saved = withDropped(post({}) as KnownPost, post(filled) as KnownPost);
  const { state } = receiveForm({ state: { form: form(reason) }, saved, isAdmin: false }, form());
  expect(state.removed).toMatchObject([{ value: 'Rain' }]);
});

test('what another form lacks waits for its field, in sight unless the post was opened with it', () => {
  const state = {
    form: form(place, reason, field('day')),
    content: { form: { ...filled, day: { value: 4 } } },
    presets: { form: { day: { value: 4 } } },
  };
  const away = receiveForm({ state, saved: null, isAdmin: false }, { id: 4, fields: [place] });
  expect(away.state.content?.form).toEqual({ place: filled.place, day: { value: 4 } });
  expect(away.state.removed).toMatchObject([{ value: 'Rain' }]);
  const back = receiveForm({ ...away, isAdmin: false }, state.form);
  expect(back.state).toMatchObject({ content: state.content, removed: [] });
});

test('the main text follows through forms with another text field, or none', () => {
  const [text, body] = [field('text', 'textarea'), field('body', 'textarea')];
  const begun = withForm({}, form(text));
  const written = { ...begun, content: { form: { text: { value: 'Rain' }, ...filled } } };
  const other = [form(place), form(body, reason)].reduce(withForm, written);
  expect(other.content?.form).toEqual({ body: { value: 'Rain' }, ...filled });
  expect(withForm(other, form(text, body)).content).toEqual(other.content);
});

test('two texts survive the way through forms with one text field, or none', () => {
  const [why, text, body] = [
    field('why', 'textarea'),
    field('text', 'textarea'),
    field('body', 'textarea'),
  ];
  const both = { id: 1, fields: [why, text] };
  const other = { id: 2, fields: [body] };
  const alike = { id: 4, fields: [text] };
  const none = { id: 5, fields: [place] };
  const written = { why: { value: 'Rain' }, text: { value: 'Hail' } };
  function after(...forms: (typeof both)[]) {
    const state: PostEditorState = { ...withForm({}, both), content: { form: written } };
    let post = { state, saved: null as KnownPost | null };
    for (const next of forms) post = receiveForm({ ...post, isAdmin: false }, next);
    return post.state;
  }
  expect(after(other).content?.form).toEqual({ body: written.why });
  expect(after(other).removed).toMatchObject([{ value: 'Hail' }]);
  expect(after(none).removed).toMatchObject([{ value: 'Rain' }, { value: 'Hail' }]);
  expect(after(none, other, none, both).content?.form).toEqual(written);
  expect(after(other, alike).content?.form).toEqual({ text: { value: 'RainHail' } });
});

test.each([
  ['a text that did not come back', [reason], {}, true],
  ['what the server has stored', [reason], { reason: { value: 'Rain' } }, false],
  ['what only owners may read', [field('reason', 'input', 'owners_only')], {}, false],
])('an answer shows whether a field is gone: %s', (_, fields, answered, expected) => {
  const state = { form: form(...fields), content: { form: filled } };
  expect(hasDropped(post(answered) as KnownPost, { state, saved: null })).toBe(expected);
});
