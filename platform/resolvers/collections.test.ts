/*
 * Creates and updates collections as an administrator and then reads them as Jun, to check who may
 * see a collection and its audience. The table shows that `showToAll` beats a blacklist, while a
 * blacklist beats the allowed lists.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

// Member 4 is Jun, and group 1 has every member.
test.each([
  ['', false],
  ['showToAll: true, usersBlacklist: [4]', true],
  ['usersAllowed: [4]', true],
  ['groupsAllowed: [1]', true],
  ['groupsAllowed: [1], usersBlacklist: [4]', false],
  ['usersAllowed: [4], groupsBlacklist: [1]', false],
])('a collection with { %s } is open to a member: %s', async (config, isOpen) => {
  const { request } = inProcess();
  const id = await request(
    'ada',
    `mutation { createCollection(input: { value: "Mine", config: { ${config} } }) }`,
  );
  const lookUp = `{ getCollectionFromId(id: ${id}) { href } }`;
  const link = { href: `/collection/${id}` };
  expect(await request('ada', lookUp)).toEqual(link);
  // A closed collection reads as null, not as an error.
  expect(await request('jun', lookUp)).toEqual(isOpen ? link : null);
  expect(
    JSON.stringify(await request('jun', '{ getCollections { value } }')).includes('Mine'),
  ).toBe(isOpen);
  // The list and the menu must agree with the lookup by id.
  expect(JSON.stringify(await request('jun', '{ getMyMenu }')).includes(link.href)).toBe(isOpen);
});

test('an update keeps the legacy key, and only administrators see the audience', async () => {
  const { request } = inProcess();
  // The input has no legacy key, so finding the collection by "handbook" afterwards proves that
  // the update kept it.
  await request(
    'ada',
    'mutation { updateCollection(input: { id: 1, value: "New", config: { usersAllowed: [4] } }) }',
  );
  const lookUp = `{
    getCollectionFromLegacyKey(key: "handbook") { config { usersAllowed { displayName } } }
  }`;
  expect((await request('ada', lookUp)).config.usersAllowed).toEqual([
    { displayName: 'Jun Hoshino' },
  ]);
  expect((await request('jun', lookUp)).config.usersAllowed).toEqual([]);
});
