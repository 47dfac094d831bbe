/*
 * Describes two outside directories, one of staff over LDAP and one of seasonal workers in Azure.
 * The people are short rows that `staffMember` and `seasonalWorker` turn into users of the same
 * shape, and `seedDirectories` adds both directories to the store. The access details are
 * exported, so other code can use the very values that the directories are registered with.
 */
import type { Store } from '../store';
import type { DirectoryUser } from '../store/directories';

export const STAFF_DIRECTORY = {
  ad_host: 'directory.tarn-thistle.example',
  ad_port: '636',
  username: 'sync-reader',
  password: 'heather-and-honey',
};

export const SEASONAL_TENANT = { tenantId: '4f0c2d1e-0000-4000-8000-7ea0f1a5c0de' };

/**
 * The units lie below this: `gardens` becomes `ou=gardens` followed by the whole base.
 */
export const STAFF_BASE = 'ou=people,dc=tarn-thistle,dc=example';
export const FIRST_AIDERS = 'cn=first-aiders,ou=groups,dc=tarn-thistle,dc=example';

/**
 * The last place is optional: a 1 puts the person in the first aiders' group, and without it the
 * list of groups is empty.
 */
type Row = [givenName: string, sn: string, uid: string, title: string, unit: string, aider?: 1];

const STAFF: Row[] = [
  ['Ingrid', 'Vestergaard', 'ingrid', 'Accountant', 'office', 1],
  ['Lucía', 'Arrieta', 'lucia', 'Health and safety', 'office', 1],
  ['Marged', 'Pryce', 'marged', 'Tea taster', 'gardens'],
  ['Dário', 'Quintela', 'dario', 'Kiln technician', 'glassworks', 1],
  ['Anneke', 'Tjaden', 'anneke', 'Van driver', 'dispatch'],
  ['Kwabena', 'Asare', 'kwabena', 'Shop assistant', 'shops'],
  ['Sorcha', 'Mulgrew', 'sorcha', 'Shop assistant', 'shops', 1],
  ['Till', 'Test', 'till-test', 'Test account', 'shops'],
  // The platform has accounts of these names that the directory may not touch.
  ['Platform', 'support', 'appsupport', 'Helper', 'office'],
  ['Tomasz', 'Bielak', 'tomasz', 'Head of IT', 'office'],
];

/**
 * The `uid` is used three times: as the username, as the first part of the email address and as an
 * attribute.
 */
const staffMember = ([givenName, sn, uid, title, unit, aider]: Row): DirectoryUser => ({
  username: uid,
  email: `${uid}@tarn-thistle.example`,
  unit: `ou=${unit},${STAFF_BASE}`,
  groups: aider ? [FIRST_AIDERS] : [],
  attributes: { uid, givenName, sn, title },
});

/**
 * With `as const` each row keeps its type as a pair, which the parameter of `seasonalWorker` is
 * derived from.
 */
const SEASONAL = [
  ['Wren', 'Halloran'],
  ['Matteo', 'Brusca'],
  ['Ifeoma', 'Nwosu'],
] as const;

/**
 * The address doubles as the username and is in lower case throughout, while the name attributes
 * keep their capitals. The attributes have other names than those of the staff: `surname` for
 * `sn`, and `jobTitle` for `title`.
 */
function seasonalWorker([givenName, surname]: (typeof SEASONAL)[number]): DirectoryUser {
  const mail = `${givenName}.${surname}@season.example`.toLowerCase();
  const attributes = { givenName, surname, mail, jobTitle: 'Tea picker' };
  return { username: mail, email: mail, unit: '', groups: [], attributes };
}

/** The directories that the demo organisation's syncs read. */
export function seedDirectories({ directories }: Store): void {
  directories.add({ type: 'ldap', access: STAFF_DIRECTORY, users: STAFF.map(staffMember) });
  directories.add({
    type: 'Azure',
    access: SEASONAL_TENANT,
    users: SEASONAL.map(seasonalWorker),
  });
}
