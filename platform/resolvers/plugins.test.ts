/*
 * Tests plugins through the API: who is offered one, which input is refused, what events reveal
 * and how link plugins show up in menus and personal apps. Requests are made as members with
 * different roles, and the results are compared per member. The platform is shared by the steps of
 * a test but not between tests.
 */
import { beforeEach, expect, test } from 'vitest';
import { inProcess } from '../inProcess';

let platform: ReturnType<typeof inProcess>;
// Some tests delete or change plugins, so each one starts from a fresh store.
beforeEach(() => {
  platform = inProcess();
});

test.each([
  ['teamAdmin', ['ada', 'tomasz', 'marisol']],
  ['superAdmin', ['ada']],
  ['external', ['noor']],
  ['internal', ['ada', 'tomasz', 'marisol', 'jun']],
  // Two Glassworks members are included, in the pickers' format, and one is also excluded.
  ['custom', ['marisol']],
])('a plugin for "%s" reaches nobody else', async (security, expected) => {
  const { actor, request } = platform;
  // The id is sent as a string, so this also covers that numeric strings are accepted and still
  // match the member's numeric id.
  const entry = (username: string) => ({ type: 'user', id: String(actor(username).member.id) });
  // The same lists are sent for each audience, though only 'custom' should heed them. For
  // 'superAdmin' the included members must stay out, and for 'custom' the exclusion must win over
  // the inclusion.
  const acl = {
    security,
    includeUserGroupIds: [entry('jun'), entry('marisol')],
    excludeUserGroupIds: [entry('jun')],
  };
  const { id } = await request(
    'tomasz',
    'mutation M($input: CreatePluginInput!) { createPlugin(input: $input) { id } }',
    { input: { type: 'SearchBlurb', label: 'Tips', options: { html: 'Hello' }, acl } },
  );
  const reached = [];
  // Members are asked in a fixed order, so the expected lists have to name them in that order too.
  for (const username of ['ada', 'tomasz', 'marisol', 'jun', 'noor']) {
    const plugins: { id: number }[] = await request(username, '{ getPlugins { id } }');
    if (plugins.some((plugin) => plugin.id === id)) reached.push(username);
  }
  expect(reached).toEqual(expected);
});

// The rules travel as plain JSON, so the schema doesn't catch these shapes and the resolver has
// to.
test.each([
  ['an unknown audience', { security: 'friends' }],
  ['a list that is none', { security: 'custom', includeUserGroupIds: 'jun' }],
  ['an empty entry', { security: 'custom', excludeUserGroupIds: [null] }],
])('a rule with %s is refused', async (_, acl) => {
  const update = platform.request(
    'ada',
    'mutation M($input: UpdatePluginInput!) { updatePlugin(input: $input) { id } }',
    { input: { pluginId: 1, acl } },
  );
  // Both error messages contain this word, the one for an unknown audience and the one for
  // malformed lists.
  await expect(update).rejects.toThrow(/audience/);
});

// Deleting only sets a flag, so the plugin is still in the store and the update has to skip it by
// itself.
test("a deleted plugin can't be saved", async () => {
  await platform.request('ada', 'mutation { deletePlugin(pluginId: 1) { id } }');
  await expect(
    platform.request('ada', 'mutation { updatePlugin(input: { pluginId: 1, label: "A" }) { id } }'),
  ).rejects.toThrow('Plugin not found');
});

test('an event about a plugin tells only its audience and administrators what it holds', async () => {
  const { request, subscribe } = platform;
  const event = 'subscription { pluginUpdated(appId: 1) { label description typeSpecificProps } }';
  // Both subscriptions must be open before the plugin is created, or its event would be missed.
  const [ada, jun] = [await subscribe('ada', event), await subscribe('jun', event)];
  const input = {
    ...{ type: 'SearchBlurb', label: 'Payroll', options: { html: 'Secret' } },
    acl: { security: 'superAdmin' },
  };
  const create = 'mutation M($input: CreatePluginInput!) { createPlugin(input: $input) { id } }';
  await request('ada', create, { input });
  // Events arrive asynchronously, so this waits for them. It also shows that a member outside the
  // audience does get the event, just without its content.
  await expect.poll(() => [ada.length, jun.length]).toEqual([1, 1]);
  expect(ada).toMatchObject([{ pluginUpdated: { label: 'Payroll' } }]);
  const nothing = { label: '', description: null, typeSpecificProps: null };
  // Compared in full, so that any additional field with content would fail the test.
  expect(jun).toEqual([{ pluginUpdated: nothing }]);
});

test("only administrators get a plugin's audience", async () => {
  const query = '{ getPlugins { acl { security } } }';
  expect(await platform.request('ada', query)).toContainEqual({ acl: { security: 'all' } });
  const seen: { acl: unknown }[] = await platform.request('jun', query);
  // The set reduces the answers to their distinct values. It equals a set of just null only if at
  // least one plugin came back and none showed its audience.
  expect(new Set(seen.map(({ acl }) => acl))).toEqual(new Set([null]));
});

// Covers options that are missing altogether and options whose alias is null, since building a
// menu item from either could throw.
test.each([null, { routeAlias: null }])("link options %j don't break the menu", async (options) => {
  const { id } = await platform.request(
    'tomasz',
    'mutation M($input: CreatePluginInput!) { createPlugin(input: $input) { id } }',
    { input: { type: 'MenuLink', label: 'Soon', options } },
  );
  const { menuItems } = await platform.request('jun', '{ getMyMenu }');
  // Menu items are keyed by 'plugin' and the id, so plugin 12 is found under plugin12.
  expect(menuItems[`plugin${id}`].value).toBe('Soon');
});

test("members can reorder their apps but can't remove locked ones", async () => {
  const apps = () =>
    platform.request('fatou', '{ getPersonalHomefeedApps { id typeSpecificProps } }');
  const [{ id }] = await apps();
  // The new order leaves out the locked link l1, as a client trying to remove it would.
  await platform.request(
    'fatou',
    `mutation { updatePersonalHomefeedApps(input: { pluginId: ${id}, linkIds: ["l3", "calendar"] }) { id } }`,
  );
  const [{ typeSpecificProps }] = await apps();
  // The locked link is kept and comes first, followed by the others in the requested order.
  expect(JSON.parse(typeSpecificProps)).toEqual([
    { t: 'link', id: 'l1', locked: true },
    { t: 'link', id: 'l3', locked: false },
    { t: 'link', id: 'calendar', locked: false },
  ]);
});
