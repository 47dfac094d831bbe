/*
 * Handles requests that need no session: visitors join with an address, claim an account prepared
 * for them, ask support for access or look up their sites. Joining and claiming share a shape: the
 * checks run first and return an error object, and the account is created after the last of them.
 * Both treat members and prepared accounts as one pool of names, so a prepared address can't be
 * used to join. A newcomer who joins gets session keys at once, while one who claims has to sign
 * in afterwards.
 */
import { randomBytes } from 'node:crypto';
import { isEmailAddress } from '../mail';
import { mailVerificationLink } from '../members/emails';
import { joinGroup } from '../members/groupMembership';
import { addMember } from '../newMember';
import { isAcceptablePassword } from '../passwords';
import { type Phrases, phrasesFor } from '../phrases';
import { changeMembership, giveRole } from '../rooms/membership';
import type { Store } from '../store';
import { findMemberByLogin, findMemberSigningIn } from '../store/members';
import { type Call, route } from './route';
import { Reply } from './send';
import { keysFor } from './sessionKeys';

/** The platform also stands in for the server of the sign-in plugin. */
const PLUGIN = '/plugincore/index.php/plugins/zzz_test_playground';
const SUPPORT = 'support@brivell.example';
/**
 * Four bytes make eight hex digits, as in "guest-1f09ac3e".
 */
const NAME_BYTES = 4;

/** For visitors without an account: joining, claiming one, asking for one, finding their server. */
export const newcomerRoutes = [
  route(`POST ${PLUGIN}/public_user_create.json`, join),
  route('POST /verifyjoinnow.json', claim),

  route('GET /verifyjoinnow.json', ({ store, query }) => {
    const name = query.get('usernameInput');
    const member = findMemberSigningIn(store, name);
    // A name that fits a member is never looked up among the prepared accounts, so "unclaimedUser"
    // means that no member signs in with it yet.
    if (member) return { userClaimed: member.authType === 'local' ? 'localUser' : 'ssoUser' };
    return { userClaimed: preparedFor(store, name) ? 'unclaimedUser' : 'userNotFound' };
  }),

  route(`POST ${PLUGIN}/contact_us_app.json`, ({ store, values }) => {
    const [name, email] = [textOf(values.name), textOf(values.email)];
    if (!name || !email) return new Reply(400, { error: 'A name and an address are required' });
    const request = { name, email, message: textOf(values.helpWords) };
    store.mails.push({ to: SUPPORT, subject: 'Request for access', values: request });
    return {};
  }),

  route(`GET ${PLUGIN}/login_router.json`, ({ store, query }) => {
    const member = findMemberSigningIn(store, query.get('input'));
    if (!member || member.disabled) return { sites: [] };
    // With its scheme, since a bare host name means https.
    const own = { app_name: store.organisation.settings.app_name, domain_name: store.url };
    // The other sites are filed under the user name, so they are also found for somebody who typed
    // an address.
    return { sites: [own, ...(store.otherSites.get(member.username) ?? [])] };
  }),
];

/**
 * Missing fields, numbers and blanks all become empty text, so one check for emptiness covers
 * them.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
const isSame = (known: string, typed: unknown) =>
  known.toLowerCase() === textOf(typed).toLowerCase();
/**
 * Keeps the digits alone, so that "(555) 010-20" and "555 01020" compare as equal. A country code
 * still counts.
 */
const digitsOf = (phone: unknown) => textOf(phone).replace(/\D/g, '');

const preparedFor = (store: Store, name: unknown) =>
  [...store.preparedAccounts].find(
    ({ employeeId, email }) => isSame(employeeId, name) || isSame(email, name),
  );

function passwordProblem(phrases: Phrases, password: unknown, confirmation: unknown) {
  if (password !== confirmation) return phrases.passwords_differ;
  return isAcceptablePassword(password) ? undefined : phrases.password_too_short;
}

/** Anybody may join, so the account is external and its address unverified. */
function join({ store, values }: Call) {
  const phrases = phrasesFor(store, null);
  const address = textOf(values.email);
  if (!isEmailAddress(address)) return { error: phrases.invalid_email_error };
  // A prepared address is refused here too, since its holder has to prove more than an address to
  // claim that account.
  if (findMemberSigningIn(store, address) || preparedFor(store, address)) {
    return { error: phrases.join_address_taken };
  }
  const error = passwordProblem(phrases, values.pw1, values.pw2);
  if (error) return { error };

  // Named after the address, the account would receive the invitations meant for its real owner.
  const username = `guest-${randomBytes(NAME_BYTES).toString('hex')}`;
  const password = String(values.pw1);
  const member = addMember(store, address, { username, alias: username, password });
  for (const email of member.emails) {
    email.valid = false;
    email.showInProfile = false;
    mailVerificationLink(store, member, email);
  }
  return { new_user_info: keysFor(store.sessions.start(member.id)) };
}

function claim({ store, publish, values }: Call) {
  const phrases = phrasesFor(store, null);
  const account = preparedFor(store, values.employee_id);
  const isProven =
    account &&
    account.dateOfBirth === values.date_of_birth &&
    isSame(account.email, values.email) &&
    digitsOf(account.phone) === digitsOf(values.phone);
  // One message for all, so that the details can't be guessed one by one.
  if (!isProven) return { verifyError: phrases.claim_no_match };
  // Told after the proof, so that somebody without the matching details learns nothing about
  // existing members from this route.
  if (findMemberByLogin(store, account.email)) {
    return { verifyError: phrases.join_address_taken };
  }
  const verifyError = passwordProblem(phrases, values.password1, values.password2);
  if (verifyError) return { verifyError };

  const { employeeId, firstName, lastName } = account;
  // Until here a refused claim keeps the prepared account, so it can be tried again. From here a
  // repeated claim finds no account and gets the message for no match.
  store.preparedAccounts.delete(account);
  const member = addMember(store, account.email, {
    username: employeeId,
    alias: employeeId,
    password: String(values.password1),
    firstName,
    lastName,
    displayName: `${firstName} ${lastName}`,
    external: false,
    replacedValues: new Map(),
  });
  // A claim needs no session, so the new member itself is the actor when it joins groups and
  // rooms.
  const actor = { store, publish, member };
  for (const group of store.groups.filter(({ type }) => type === 'system')) {
    joinGroup(actor, group, [member]);
  }
  for (const room of store.rooms.pick(account.roomIds)) {
    changeMembership(actor, room, () => giveRole(store, room, member.id, 'member'));
  }
  return {};
}
