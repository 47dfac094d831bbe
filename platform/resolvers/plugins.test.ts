// @vitest-environment node
import { beforeEach, expect, test } from 'vitest';
import { inProcess } from '../inProcess';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

test.each([
  ['teamAdmin', ['ada', 'tomasz', 'marisol']],
  ['superAdmin', ['ada']],
  ['external', ['noor']],
  ['internal', ['ada', 'tomasz', 'marisol', 'jun']],
  // Two of Glassworks' members are named, as pickers write it, and one of them is excepted.
  ['custom', ['marisol']],
])('a plugin for "%s" reaches nobody else', async (security, expected) => {
  const { actor, ask } = platform;
  const entry = (username: string) => ({ type: 'user', id: String(actor(username).member.id) });
  const acl = {
    security,
    includeUserGroupIds: [entry('jun'), entry('marisol')],
    excludeUserGroupIds: [entry('jun')],
  };
  const { id } = await ask(
    'tomasz',
    'mutation M($input: CreatePluginInput!) { createPlugin(input: $input) { id } }',
    { input: { type: 'SearchBlurb', label: 'Tips', options: { html: 'Hello' }, acl } },
  );
  const reached = [];
  for (const username of ['ada', 'tomasz', 'marisol', 'jun', 'noor']) {
    const plugins: { id: number }[] = await ask(username, '{ getPlugins { id } }');
    if (plugins.some((plugin) => plugin.id === id)) reached.push(username);
  }
  expect(reached).toEqual(expected);
});

test('a link without settings does not cost everybody the menu', async () => {
  const { id } = await platform.ask(
    'tomasz',
    'mutation { createPlugin(input: { type: "MenuLink", label: "Soon", options: null }) { id } }',
  );
  const { menuItems } = await platform.ask('jun', '{ getMyMenu }');
  expect(menuItems[`plugin${id}`].value).toBe('Soon');
});

test('members keep their own order of apps, but not without the locked ones', async () => {
  const apps = () => platform.ask('jun', '{ getPersonalHomefeedApps { id typeSpecificProps } }');
  const [{ id }] = await apps();
  await platform.ask(
    'jun',
    `mutation { updatePersonalHomefeedApps(input: { pluginId: ${id}, linkIds: ["l3", "calendar"] }) { id } }`,
  );
  const [{ typeSpecificProps }] = await apps();
  expect(JSON.parse(typeSpecificProps)).toEqual([
    { t: 'link', id: 'l1', locked: true },
    { t: 'link', id: 'l3', locked: false },
    { t: 'link', id: 'calendar', locked: false },
  ]);
});
