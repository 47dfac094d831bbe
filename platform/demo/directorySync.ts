import type { Store } from '../store';

/** How the demo organisation signs in, and the directories it takes members from. */
export function seedDirectorySync(store: Store): void {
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

  const sync = { authServerId: workAccounts.id, userExclusionOptions: [], deleted: false };
  store.directorySyncs.add({
    ...sync,
    name: 'Staff directory',
    type: 'ldap',
    active: true,
    lastActivity: Math.floor(Date.now() / 1000) - 9 * 3600,
    settings: {
      ad_host: 'directory.tarn-thistle.example',
      ad_port: '636',
      base_dn: 'ou=people,dc=tarn-thistle,dc=example',
      username: 'sync-reader',
      password: 'heather-and-honey',
      skipDeleteOrphanedLocalUsers: true,
    },
    userAttributes: [
      { profileFormKey: 'username', syncKey: 'uid', required: true, custom: true },
      { profileFormKey: 'first_name', syncKey: 'givenName', required: true, custom: false },
      { profileFormKey: 'last_name', syncKey: 'sn', required: false, custom: false },
      { profileFormKey: 'job_title', syncKey: 'title', required: false, custom: false },
    ],
    userExclusionOptions: [{ type: 'User Name', matchType: 'Substring Match', rule: 'test' }],
  });
  store.directorySyncs.add({
    ...sync,
    name: 'Seasonal staff',
    type: 'Azure',
    active: false,
    lastActivity: null,
    settings: { tenantId: '4f0c2d1e-0000-4000-8000-7ea0f1a5c0de' },
    userAttributes: [],
  });
}
