/*
 * Checks the management of sign-in servers and syncs through the API: what is filled in on
 * creation, what is refused, and who may see the connection settings. The requests come from
 * "appsupport", who gets those settings, and "tomasz", who may use the same queries but gets null
 * in their place.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('a created SAML server gets its entity id, and leaves the members where they are', async () => {
  const { request } = inProcess();
  const { authSettings } = await request(
    'appsupport',
    `mutation M($input: CreateAuthServerInput!) {
      createAuthServer(input: $input) { authSettings { id type userCount typeSpecificProps } }
    }`,
    { input: { type: 'saml20sp', name: 'Second', settings: { lowercaseUrlencoding: true } } },
  );
  // The list ends with the newest server.
  const created = authSettings.at(-1);
  // Members are counted for the first server of their type, so adding a second one moves nobody.
  expect(created.userCount).toBe(0);
  // The settings arrive as JSON text. The one that was sent must survive next to the two that were
  // added.
  expect(JSON.parse(created.typeSpecificProps)).toEqual({
    lowercaseUrlencoding: true,
    baseurl: 'http://127.0.0.1',
    sp: { entityId: `http://127.0.0.1/metadata/${created.id}/samlsp` },
  });
});

// A blank name, an empty type and a sync id of 0 are all present in the input, so the schema
// accepts them and the refusal has to come from the resolvers.
test.each([
  ['createAuthServer(input: { type: "ldap", name: " " }) { id }', 'needs a name'],
  ['createAuthServer(input: { type: "", name: "Second" }) { id }', 'needs a type'],
  [
    'createGroup(input: { type: sync, name: "New", sync: { groupDN: "cn=new", syncSettingId: 0 } }) { id }',
    'needs a sync',
  ],
])('%s is refused', async (mutation, reason) => {
  const { request } = inProcess();
  await expect(request('appsupport', `mutation { ${mutation} }`)).rejects.toThrow(reason);
});

test('nobody changes or deletes a locked authentication server', async () => {
  const { request, store } = inProcess();
  // The name and settings are valid in themselves, which leaves the lock as the reason for the
  // refusal.
  const input = { authServerId: 1, settings: { a: 1 }, name: 'New' };
  const update = `mutation M($input: UpdateAuthServerInput!) {
    updateAuthServerSettings(input: $input) { id }
  }`;
  await expect(request('appsupport', update, { input })).rejects.toThrow('locked');
  const remove = 'mutation { deleteAuthServer(authServerId: 1) { id } }';
  await expect(request('appsupport', remove)).rejects.toThrow('locked');
  // Reads the store directly to show that neither refused request left a partial change.
  expect(store.authServers.get(1)).toMatchObject({ name: 'Passwords', deleted: false });
});

test('only support staff get the connection settings', async () => {
  const { request } = inProcess();
  const query = `{ getExternalSyncSettings {
    authSettings { typeSpecificProps }
    syncSettings { typeSpecificProps }
  } }`;
  const settingsFor = async (name: string) => {
    const { authSettings, syncSettings } = await request(name, query);
    // Settings that are withheld come back as null and are not counted.
    return [...authSettings, ...syncSettings].filter((one) => one.typeSpecificProps).length;
  };
  expect(await settingsFor('appsupport')).toBe(5);
  expect(await settingsFor('tomasz')).toBe(0);
});

test('a filter without a rule, which would exclude everybody, is refused', async () => {
  const { request } = inProcess();
  const update = `mutation M($input: UpdateSyncUserExclusionOptionsInput!) {
    updateExternalSyncUserExclusionOptions(input: $input) { id }
  }`;
  // The type and match type are filled in, so the empty rule alone makes it incomplete.
  const rule = { type: 'email', matchType: 'Substring Match', rule: '' };
  const input = { syncSettingId: 1, userExclusionOptions: [rule] };
  await expect(request('tomasz', update, { input })).rejects.toThrow('incomplete');
});
