/*
 * Sends profile mutations to an in-process instance and checks both the replies and the stored
 * members. The table covers refusals, which must leave all members as they were. The other tests
 * cover how custom fields are converted and protected, and who hears of a new name.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

/**
 * The input is pasted in as GraphQL source, so callers write unquoted keys and quote their own
 * strings.
 */
const profile = (input: string) =>
  `mutation { updateUserProfile(input: { ${input} }) { displayName customFormFields } }`;
const alias = (userId: number, text: string) =>
  `mutation { updateUserAlias(input: { userId: ${userId}, alias: "${text}" }) { alias } }`;
const banner = (input: string) =>
  `mutation { updateUserBackgroundImage(input: { ${input} }) { id } }`;

// Each row holds the username, the mutation and a part of the expected message. jun is member 4,
// so rows with id 3 fail for editing someone else, while jun's rows with id 4 fail because of what
// they send.
test.each([
  ['jun', profile('userId: 3, firstName: "M"'), 'Administrators only'],
  ['jun', banner('userId: 3'), 'Administrators only'],
  ['jun', 'mutation { resetProfileAvatar(userId: 3) { id } }', 'Administrators only'],
  ['jun', 'mutation { resetProfileBanner(userId: 3) { id } }', 'Administrators only'],
  ['jun', profile('userId: 4, firstName: " ", lastName: ""'), 'needs a name'],
  ['jun', profile('userId: 4, firstName: "J", customFormFields: { external_user: "" }'), 'may not'],
  ['jun', profile('userId: 4, customFormFields: { shoe_size: 9 }'), 'no field'],
  ['jun', banner('userId: 4'), 'uploaded image'],
  ['jun', banner('userId: 4, relativeUrl: "https://elsewhere.example/a.png"'), 'uploaded image'],
  ['ada', alias(1, 'AppSupport'), 'support alias'],
  ['ada', alias(6, 'former'), 'support alias'],
  ['ada', alias(4, 'Marisol'), 'Another member'],
  ['ada', alias(4, 'two words'), 'letters, digits'],
])('%s is refused, and nothing changes: %s', async (username, mutation, message) => {
  const { request, store } = inProcess();
  const members = () => store.members.all();
  // Needs a deep copy, because the resolvers change member objects in place and a plain reference
  // would still equal itself.
  const before = structuredClone(members());
  await expect(request(username, mutation)).rejects.toThrow(message);
  expect(members()).toEqual(before);
});

test('a save converts the reported fields, keeps the others and respects their security', async () => {
  const { request, store } = inProcess();
  const fields = store.forms.get(1)?.fields ?? [];
  const [first] = fields;
  if (!first) throw new Error('The profile form has no fields');
  // Copying an existing field supplies the remaining properties, so only those that matter here
  // are spelled out.
  fields.push({ ...first, name: 'buddy', type: 'mention', security: 'owners_only' });
  const change = profile('userId: 4, lastName: "Star", customFormFields: { buddy: "users-1" }');

  // marisol may edit member 4 and is stopped by the security of the field alone. The same change
  // then succeeds for tomasz.
  await expect(request('marisol', change)).rejects.toThrow('may not change "buddy"');
  const saved = await request('tomasz', change);
  expect(saved.displayName).toBe('Jun Star');
  // The mention is sent as "users-1" and stored as a reference to user 1. `job_title` was not sent
  // and keeps its value.
  expect(JSON.parse(saved.customFormFields)).toMatchObject({
    job_title: { value: 'Glassblower' },
    buddy: { value: [{ user_id: 1, alias: 'ada' }] },
  });
});

test('a new name refreshes the menu of a direct message partner', async () => {
  const { request, publishedOn } = inProcess();
  await request('jun', profile('userId: 4, lastName: "Star"'));
  // Looks for member 1 among the recipients, so updates to others don't fail the test.
  expect(publishedOn('menuUpdates').map(({ userId }) => userId)).toContain(1);
});
