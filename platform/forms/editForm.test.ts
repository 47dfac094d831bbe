/*
 * Tests the editing of forms through GraphQL requests, and uses the store directly where a test
 * needs to set up or check a state. getForm and save select the same fields, and asInput turns a
 * loaded field back into an input, so a form can be loaded, changed and sent back. Each test gets
 * a new platform, so its changes to the demo forms don't reach the next one.
 */
import { beforeEach, expect, test } from 'vitest';
import { FORMS } from '../demo/forms';
import type { FormFieldInput, UpdateFormInput } from '../generated/resolvers';
import { found } from '../guards';
import { inProcess } from '../inProcess';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

const FORM = `id name description type
  options { disableHashtags disableMentions disableGlobalAttachments titleLabel }
  fields {
    id name type options required values validationRegex security searchType searchRules
    label { input post search inputSearch buttonLabelLabel }
  }`;

const getForm = (id: number) =>
  platform.request('tomasz', `{ getForm(formId: ${id}) { ${FORM} } }`);
const save = (input: UpdateFormInput) =>
  platform.request(
    'tomasz',
    `mutation M($input: UpdateFormInput!) { updateForm(input: $input) { ${FORM} } }`,
    { input },
  );

/**
 * A field as a query returns it: options and values arrive as JSON text, which asInput has to
 * parse.
 */
type Loaded = Required<FormFieldInput> & {
  id: number;
  label: Record<string, string>;
  options: string;
  values: string;
};

/** What the form builder sends for a stored field. */
const asInput = ({ id, options, label, ...field }: Loaded): FormFieldInput => ({
  formFieldId: id,
  options: JSON.parse(options),
  label: { input: label.input, post: label.post, search: label.search },
  values: JSON.parse(field.values),
  required: field.required,
  security: field.security,
  searchRules: field.searchRules,
  validationRegex: field.validationRegex,
});

const fieldsOf = async (id: number) => ((await getForm(id)).fields as Loaded[]).map(asInput);

test('saving a form unchanged changes nothing, key order included', async () => {
  for (const id of Object.values(FORMS)) {
    const form = await getForm(id);
    const { name, description, type, options } = form;
    const fields = form.fields.map(asInput);
    const saved = await save({ formId: id, name, description, type, options, fields });
    // Comparing texts instead of objects also catches keys that come back in another order, which
    // toEqual would let pass.
    expect(JSON.stringify(saved)).toBe(JSON.stringify(form));
  }
});

test('posts stay readable when a field is removed and its name gets another type', async () => {
  const { store, request, colleague } = platform;
  // The post is stored with a size before its form has a field of that name. The first addSize
  // below would otherwise fail, as two fields can't share a name.
  const { id } = colleague('greta').publishPost({
    room: 'Glassworks',
    text: 'Hot',
    form: { size: { value: '7,8' } },
  });
  const formId = found(store.posts.get(id), 'Post').formId;
  const valuesFor = async (username: string) => {
    const { content } = await request(username, `{ getPost(postId: ${id}) { content { form } } }`);
    return Object.keys(JSON.parse(content.form));
  };
  const kept = await fieldsOf(formId);
  // updateForm keeps the order of the input, so the new field is the last one returned.
  const addSize = async (type: string, security: FormFieldInput['security']) =>
    (await save({ formId, fields: [...kept, { type, name: 'size', security }] })).fields.at(-1).id;

  const firstId = await addSize('input', 'owners_only');
  // Adding the field cleared the size that the post had, so it has to be entered again. Kwabena
  // then sees it and Noor doesn't, since the field is reserved for owners.
  colleague('kwabena').editPost(id, { form: { size: { value: '7,8' } } });
  expect([await valuesFor('kwabena'), await valuesFor('noor')]).toEqual([
    ['text', 'size'],
    ['text'],
  ]);
  await save({ formId, fields: kept });
  expect(await valuesFor('noor')).toEqual(['text']);
  // The id of the removed field isn't used again. Its value is dropped as well: Noor may see the
  // new field, yet "7,8" must not come back as its content.
  expect(await addSize('images', 'all')).toBeGreaterThan(firstId);
  expect(await valuesFor('noor')).toEqual(['text']);
});

test('only owners set the fields reserved for them, also after a move', async () => {
  const { store, request, colleague } = platform;
  const form = found(store.forms.get(FORMS.discussion), 'Form');
  const [text] = form.fields;
  // Four copies of the text field, one for each security level and named after it, so that the
  // keys of a stored post tell which levels were accepted. They get ids of their own, 9000 to
  // 9003.
  form.fields = (
    ['all', 'owners_only_view', 'owners_only_create_edit', 'owners_only'] as const
  ).map((security, index) => ({
    ...found(text, 'Field'),
    id: 9000 + index,
    name: security,
    security,
  }));
  const content = {
    title: 'Kiln',
    form: Object.fromEntries(form.fields.map(({ name }) => [name, { value: 'Hot' }])),
  };
  const folderOf = (room: string) =>
    store.folders.find(({ roomId }) => store.rooms.get(roomId)?.name === room)?.id;
  const send = (username: string, field: string, type: string, input: object) =>
    request(username, `mutation M($input: ${type}!) { ${field}(input: $input) { id } }`, { input });
  const publish = async (username: string) => {
    const place = { folderId: folderOf('Glassworks') };
    const { id } = await send(username, 'createPostDraft', 'CreatePostInput', {
      ...place,
      content,
    });
    await send(username, 'publishPost', 'UpdatePostInput', { postId: id, content });
    return found(store.posts.get(id), 'Post');
  };
  expect(Object.keys((await publish('kwabena')).form)).toHaveLength(4);
  const post = await publish('greta');
  // Greta sent all four values and got no error; the two she may not write are just left out.
  expect(Object.keys(post.form)).toEqual(['all', 'owners_only_view']);
  await send('greta', 'publishPost', 'UpdatePostInput', { postId: post.id, content });
  expect(Object.keys(post.form)).toEqual(['all', 'owners_only_view']);

  // Only a field that Greta can't fill in is required now. Her post must still go through, while
  // an owner who leaves the value out is refused.
  for (const field of form.fields) field.required = field.name === 'owners_only';
  await publish('greta');
  // publish sends the shared content, so this leaves the next post without the required value.
  content.form = {};
  await expect(publish('kwabena')).rejects.toThrow('is required');
  colleague('kwabena').editPost(post.id, { form: { owners_only: { value: 'Cold' } } });
});

test('a text with a default has it in every new post', () => {
  const { store, colleague } = platform;
  const { fields } = found(store.forms.get(FORMS.discussion), 'Form');
  const options = { default_value: ':post_id' };
  // The placeholder is replaced by the id of the post, so the default differs from post to post.
  fields.push({ ...found(fields[0], 'Field'), id: 9000, name: 'number', type: 'input', options });
  const { id } = colleague('greta').publishPost({ room: 'Glassworks', text: 'Hot' });
  expect(store.posts.get(id)?.form.number?.value).toBe(String(id));
});

test('a form is deleted only when no folder uses it, and then offered nowhere', async () => {
  const { store, request } = platform;
  const copy = await request(
    'tomasz',
    `mutation { copyForm(input: { formId: ${FORMS.task}, name: "Chores" }) { id fields { id } } }`,
  );
  const taken = store.forms.get(FORMS.task)?.fields.map(({ id }) => id);
  expect(copy.fields).toHaveLength(taken?.length ?? 0);
  // saveFieldAsTemplate finds a field by its id among the fields of all forms, so ids shared
  // between a copy and its source would be ambiguous.
  expect(copy.fields.some(({ id }: { id: number }) => taken?.includes(id))).toBe(false);

  const roomId = found(store.rooms.all()[0], 'Room').id;
  const folder = store.folders.add({
    roomId,
    name: 'Old',
    formId: copy.id,
    subscriberIds: new Set(),
  });
  const remove = (id: number) =>
    request('tomasz', `mutation { deleteForm(input: { formId: ${id} }) { id } }`);
  const folders = async () => {
    const query = `{ getForm(formId: ${copy.id}, getFolders: true) { folders { name deleted } } }`;
    return (await request('tomasz', query)).folders;
  };
  expect(await folders()).toEqual([{ name: 'Old', deleted: false }]);
  // The folder keeps the copy in use; being named in the organisation's settings counts as use
  // too.
  for (const id of [copy.id, FORMS.profile, FORMS.privatePost]) {
    await expect(remove(id)).rejects.toThrow('in use');
  }
  await request(
    'tomasz',
    `mutation { deleteFolder(input: { roomId: ${roomId}, folderId: ${folder.id} }) { id } }`,
  );
  // The deleted folder is still listed for the form but no longer counts as use, so the next call
  // succeeds.
  expect(await folders()).toEqual([{ name: 'Old', deleted: true }]);
  await remove(copy.id);
  const forms: { id: number }[] = await request('tomasz', '{ getForms { id } }');
  expect(forms.map(({ id }) => id)).not.toContain(copy.id);
});
