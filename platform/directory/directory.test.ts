/*
 * Tests directory syncs through the platform's own requests, against the demo's staff directory.
 * Each test starts a fresh platform, changes the directory, the sync or its settings in memory,
 * and moves the clock on so that the job runs. The store is then read directly, since most effects
 * show in the members and not in an answer.
 */
import { expect, test } from 'vitest';
import { STAFF_BASE, STAFF_DIRECTORY } from '../demo/outsideDirectories';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { findMemberByLogin } from '../store/members';

const STATUS = '{ getSyncJobStatus(syncSettingId: 1) { status stoppedAt } }';
const START = 'mutation { startSync(syncSettingId: 1) }';
const TEST = 'mutation ($input: TestSyncConnectionInput!) { testSyncConnection(input: $input) }';

/** The demo's staff directory and its sync, which has id 1. */
function withStaffSync() {
  const platform = inProcess();
  const { store, request, advanceClock } = platform;
  const staff = found(store.directories.get(1), 'Directory');
  return {
    ...platform,
    staff,
    sync: found(store.directorySyncs.get(1), 'Sync'),
    // Looks the member up anew at each call, so it also finds those a run has just created.
    member: (username: string) => findMemberByLogin(store, username),
    // Starting merely submits the job. It is due once it has passed the four entries of STAGES, so
    // 10 seconds are more than enough.
    async run() {
      await request('tomasz', START);
      advanceClock(10);
    },
  };
}

test('a sync creates and updates members, and gives its groups and their rooms to them', async () => {
  const { store, run, member, staff, request } = withStaffSync();
  // Copied, because a sync changes members in place and the comparison below would otherwise hold
  // an object against itself.
  const protectedBefore = structuredClone([member('tomasz'), member('appsupport')]);
  const room = found(store.rooms.get(1), 'Room');
  const aiders = found(
    store.groups.find(({ type }) => type === 'sync'),
    'Group',
  );
  // The role is given before the run, so whoever joins the group should own the room through it.
  aiders.roomRoles.set(room.id, 'owner');
  found(staff.users[0], 'User').attributes.title = 'Head of accounts';
  // An empty text counts as missing in hasRequiredValues, so a newcomer whose given name is
  // required is not created.
  found(staff.users[2], 'User').attributes.givenName = '';

  await run();
  expect(await request('tomasz', STATUS)).toMatchObject({ status: 'SUCCEEDED' });
  expect(member('dario')).toMatchObject({
    displayName: 'Dário Quintela',
    syncUser: true,
    authType: 'saml20sp',
    customFormFields: { job_title: { value: 'Kiln technician' } },
  });
  expect(member('ingrid')?.customFormFields.job_title?.value).toBe('Head of accounts');
  const names = (ids: Iterable<number>) => store.members.pick([...ids]).map((one) => one.username);
  // The room may have other owners, so these three need only be among them.
  expect(names(room.ownerIds)).toEqual(expect.arrayContaining(['ingrid', 'dario', 'sorcha']));

  // Excluded by a rule, without a required value, and accounts with rights of their own.
  expect([member('till-test'), member('marged')]).toEqual([undefined, undefined]);
  expect([member('tomasz'), member('appsupport')]).toEqual(protectedBefore);
});

test('members who leave the directory are disabled, as far as the sync allows, until they return', async () => {
  const { run, member, staff, sync } = withStaffSync();
  const everybody = staff.users;
  // The same object is read after every run, as the sync changes it in place.
  const lucia = found(member('lucia'), 'Member');
  // Settings add up from call to call, and the directory stays without lucia until a test step
  // puts everybody back.
  const isDisabledWithout = async (settings: object) => {
    Object.assign(sync.settings, settings);
    staff.users = everybody.filter(({ username }) => username !== 'lucia');
    await run();
    return lucia.disabled;
  };
  expect(await isDisabledWithout({ skipDeleteLocalUsersNoLongerOnRemote: true })).toBe(false);
  // Leaves lucia disabled, which the next step needs in order to show her return.
  expect(await isDisabledWithout({ skipDeleteLocalUsersNoLongerOnRemote: false })).toBe(true);
  staff.users = everybody;
  // No user has this attribute, so applyAttributes skips it and the first name stays. As lucia
  // already has an account in the sync, the required value is not asked of her.
  sync.userAttributes = [
    { profileFormKey: 'first_name', syncKey: 'misspelt', required: true, custom: false },
  ];
  await run();
  expect(lucia).toMatchObject({ disabled: false, firstName: 'Lucía' });

  // Her email is unchanged, and followRenames uses it to move the account to the new username
  // instead of treating her as gone.
  staff.users = everybody.map((user) =>
    user.username === 'lucia' ? { ...user, username: 'lucia.new' } : user,
  );
  await run();
  expect(lucia.disabled).toBe(false);
  // A second rename, back to "lucia", so that the filter in isDisabledWithout finds her again.
  staff.users = everybody;
  await run();

  // Whoever was promoted since is out of the directory's reach.
  lucia.adminLevel = 'team';
  // Removal is still switched on from the earlier call, so the admin level is what keeps her
  // enabled.
  expect(await isDisabledWithout({})).toBe(false);
});

test('a sync takes over or disables the members of a deleted one', async () => {
  const { request, member, advanceClock } = withStaffSync();
  // With their sync deleted, its members are orphans. The other sync can take over those it finds
  // by username or email, and disables the rest.
  await request('appsupport', 'mutation { deleteExternalSync(syncSettingId: 1) { id } }');
  await request('appsupport', 'mutation { setExternalSyncActive(syncSettingId: 2) { id } }');
  advanceClock(10);
  expect(member('wren.halloran@season.example')).toBeDefined();
  expect(member('lucia')?.disabled).toBe(true);
});

test('a job runs through its states, alone, and fails with the wrong password or when switched off', async () => {
  const { request, advanceClock, sync, member } = withStaffSync();
  // Starting does not connect yet, so the job is accepted and fails when it is due.
  sync.settings.password = 'wrong';
  // Kept to show that the time of the last stop stays the same while a new job is under way.
  const { stoppedAt } = await request('tomasz', STATUS);
  await request('tomasz', START);
  expect(await request('tomasz', STATUS)).toEqual({ status: 'SUBMITTED', stoppedAt });
  await expect(request('tomasz', START)).rejects.toThrow('already running');
  // Two seconds after the start the job is at the third entry of STAGES.
  advanceClock(2);
  expect(await request('tomasz', STATUS)).toEqual({ status: 'RUNNING', stoppedAt });
  advanceClock(10);
  expect(await request('tomasz', STATUS)).toMatchObject({ status: 'FAILED' });

  // Puts the right password back, so that the next failure can come from switching off alone.
  Object.assign(sync.settings, STAFF_DIRECTORY);
  await request('tomasz', START);
  await request('appsupport', 'mutation { setExternalSyncInactive(syncSettingId: 1) { id } }');
  // Long enough for the job to have run. That dario is still unknown shows that it was dropped
  // before it changed anything.
  advanceClock(10);
  expect(await request('tomasz', STATUS)).toMatchObject({ status: 'FAILED' });
  expect(member('dario')).toBeUndefined();
});

// Each row has a title, the settings that differ, the user to look for and the part of the result
// that matters. "Dario" also shows that case is ignored.
test.each([
  ['no user', {}, '', { connected: true, userCount: 10 }],
  ['a known user', {}, 'Dario', { user: { email: 'dario@tarn-thistle.example' } }],
  ['an unknown user', {}, 'nobody', { user: '"nobody" is not in the directory' }],
  ['a wrong host', { ad_host: 'x' }, '', { connected: false, error: 'The host cannot be found' }],
  ['a wrong password', { password: 'x' }, '', { connected: false }],
  ['a wrong base', { base_dn: 'dc=x' }, '', { connected: false }],
])('a connection is tested with %s', async (_, changed, userToTest, expected) => {
  const { request } = inProcess();
  const settings = { ...STAFF_DIRECTORY, base_dn: STAFF_BASE, ...changed };
  const result = await request('appsupport', TEST, {
    input: { settings, userToTest, type: 'ldap' },
  });
  expect(result).toMatchObject(expected);
  // The refusal must not repeat what was entered. With the password "x", not even that letter may
  // occur in the result.
  expect(JSON.stringify(result)).not.toContain(settings.password);
});
