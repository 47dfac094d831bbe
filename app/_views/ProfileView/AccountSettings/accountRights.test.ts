import { expect, test } from 'vitest';
import { ACCOUNT_RIGHTS, type Account, accountRights, type Viewer } from './accountRights';

const ANY_ADMIN = 'administer resetTutorials logOut';
const LOCAL = 'sendWelcomeEmail setPassword sendPasswordReset';
const TEAM = `${ANY_ADMIN} ${LOCAL} setExternal disable seeRole`;

test.each<[string, Partial<Viewer>, Partial<Account>, string]>([
  ['a member on a colleague', {}, {}, ''],
  ['a member on their own', { id: 2 }, {}, 'setPassword resetTutorials deleteAccount seeRole'],
  ['a synced member', { id: 2, syncUser: true }, {}, 'setPassword resetTutorials seeRole'],
  ['a team administrator', { adminLevel: 'team' }, {}, TEAM],
  ['an app administrator', { adminLevel: 'app' }, {}, `${TEAM} switchUser changeRole`],
  ['an app administrator on their own', { id: 2, adminLevel: 'app' }, {}, `${TEAM} changeRole`],
  [
    'on a super administrator',
    { adminLevel: 'super' },
    { adminLevel: 'super' },
    `${ANY_ADMIN} ${LOCAL} switchUser disable`,
  ],
  [
    'on a disabled member without an address',
    { adminLevel: 'team' },
    { disabled: true, email: '' },
    `${ANY_ADMIN} reactivate setExternal setPassword seeRole`,
  ],
  [
    'on a member with single sign-on',
    { adminLevel: 'team' },
    { localAuth: false, authType: 'saml20sp' },
    `${ANY_ADMIN} setExternal disable sendWelcomeEmail seeNotLocalNotice seeRole`,
  ],
])('%s', (_, viewer, member, expected) => {
  const may = accountRights(
    { id: 1, adminLevel: 'none', syncUser: false, ...viewer },
    {
      id: 2,
      adminLevel: 'none',
      disabled: false,
      localAuth: true,
      authType: 'local',
      email: 'a@b.example',
      ...member,
    },
  );
  expect(ACCOUNT_RIGHTS.filter(may).sort().join(' ')).toBe(expected.split(' ').sort().join(' '));
});
