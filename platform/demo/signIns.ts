/** The demo accounts printed at startup: username, password, role. */
const SIGN_INS = [
  ['ada', 'ada', 'super administrator'],
  ['tomasz', 'tomasz', 'app administrator'],
  ['priya', 'priya', 'app administrator who also manages the account of ada'],
  ['marisol', 'marisol', 'team administrator'],
  ['jun', 'jun', 'member'],
  ['noor', 'noor', 'external member'],
  ['appsupport', 'appsupport', 'support account'],
  ['ingrid', '(none)', 'member, signs in with a work account'],
];

/**
 * The longest username, "appsupport", has 10 characters, which leaves 3 blanks before the
 * password. padEnd does not shorten, so a name of 13 or more would run into the next column.
 */
const COLUMN = 13;

/**
 * Lines are joined without a line break at the end.
 */
export const demoSignIns = SIGN_INS.map(
  ([username = '', password = '', role]) =>
    `${username.padEnd(COLUMN)}${password.padEnd(COLUMN)}${role}`,
).join('\n');

export const demoClaim =
  'To claim at /claim: E1042, born 4 July 1980, robin@tarn-thistle.example, 01539 496 142';
