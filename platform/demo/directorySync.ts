/*
 * Sets up three ways to sign in and two directories to take members from. The records depend on
 * each other's ids, which fixes the order: the work accounts server comes before the syncs that
 * point to it, and the staff sync before the group it fills.
 */
import type { Store } from '../store';
import {
  FIRST_AIDERS,
  SEASONAL_TENANT,
  STAFF_BASE,
  STAFF_DIRECTORY,
  seedDirectories,
} from './outsideDirectories';

/** How the demo organisation signs in, and the directories it takes members from. */
export function seedDirectorySync(store: Store): void {
  // Spread first in each server, so "Passwords" can override it and be locked.
  const server = { deleted: false, locked: false };
  store.authServers.add({
    ...server,
    name: 'Passwords',
    type: 'local',
    settings: {},
    locked: true,
  });
  const workAccounts = store.authServers.add({
    ...server,
    name: 'Work accounts',
    type: 'saml20sp',
    settings: {
      baseurl: store.url,
      sp: { entityId: `${store.url}/metadata/2/samlsp` },
      lowercaseUrlencoding: true,
      idp: {
        entityId: 'https://login.tarn-thistle.example/idp',
        singleSignOnService: { url: 'https://login.tarn-thistle.example/sso' },
        singleLogoutService: { url: 'https://login.tarn-thistle.example/slo' },
        x509cert: 'MIIC8DCCAdigAwIBAgIQ',
      },
    },
  });
  store.authServers.add({
    ...server,
    name: 'Old till system',
    type: 'remote',
    settings: {
      hash_type: ['md5', 'mysql'],
      hash: 'md5',
      remote_server: 'tills.tarn-thistle.example',
      shared_secret: 'kettle-and-thistle',
    },
  });

  seedDirectories(store);
  // Taken after seedDirectories, so that members it adds are counted. The same list becomes the
  // sync's accounts and the group's members.
  const synced = store.members.filter(({ syncUser }) => syncUser);
  // Shared by both syncs; the staff directory replaces the empty exclusion list with its own rule.
  const sync = { authServerId: workAccounts.id, userExclusionOptions: [], deleted: false };
  const staff = store.directorySyncs.add({
    ...sync,
    name: 'Staff directory',
    type: 'ldap',
    active: true,
    lastActivity: Math.floor(Date.now() / 1000) - 9 * 3600,
    settings: {
      ...STAFF_DIRECTORY,
      base_dn: STAFF_BASE,
      skipDeleteOrphanedLocalUsers: true,
    },
    userAttributes: [
      { profileFormKey: 'username', syncKey: 'uid', required: true, custom: true },
      { profileFormKey: 'first_name', syncKey: 'givenName', required: true, custom: false },
      { profileFormKey: 'last_name', syncKey: 'sn', required: false, custom: false },
      { profileFormKey: 'job_title', syncKey: 'title', required: false, custom: false },
    ],
    userExclusionOptions: [{ type: 'User Name', matchType: 'Substring Match', rule: 'test' }],
    jobStatus: 'SUCCEEDED',
    accounts: new Map(synced.map(({ username, id }) => [username, id])),
  });
  const firstAiders = store.groups.add({
    name: 'First aiders',
    description: 'As listed in the staff directory',
    backgroundColor: '#8A4766',
    status: 'active',
    type: 'sync',
    roomRoles: new Map(),
    syncSetting: { syncSettingId: staff.id, groupDN: FIRST_AIDERS, isOUGroup: false },
  });
  // Membership is kept on the member, so the group's id is added to each of them.
  for (const { groupIds } of synced) groupIds.push(firstAiders.id);
  // A sync that has not run yet: no last activity, no job status and no accounts.
  store.directorySyncs.add({
    ...sync,
    name: 'Seasonal staff',
    type: 'Azure',
    active: false,
    lastActivity: null,
    settings: SEASONAL_TENANT,
    userAttributes: [],
    jobStatus: null,
    accounts: new Map(),
  });
}
