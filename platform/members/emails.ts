/*
 * Adds email addresses to a member and verifies them by mailed link. `addEmail` stores an address
 * as not valid and mails a link to `VERIFY_EMAIL_PATH`; `verifyEmail` makes it valid. Both check
 * for another owner, because somebody else may verify the same address in between.
 */
import { badInput } from '../guards';
import { isEmailAddress } from '../mail';
import { mailLink, spendLinks } from '../mailedLinks';
import type { Store } from '../store';
import { type Email, findMemberByLogin, type Member } from '../store/members';

export const VERIFY_EMAIL_PATH = '/verify_email';

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

export const emailOf = ({ emails }: Member, wanted: string) =>
  emails.find(({ address }) => isSame(address, wanted));

/** An unverified address is nobody's yet, so that adding one can't lock out its real owner. */
function belongsToAnother(store: Store, member: Member, address: string): boolean {
  const owner = findMemberByLogin(store, address);
  return owner !== undefined && owner !== member;
}

export function mailVerificationLink(store: Store, member: Member, { address }: Email): void {
  mailLink(store, {
    purpose: 'verifyEmail',
    memberId: member.id,
    to: address,
    subject: 'Verify your email address',
    path: (token) => `${VERIFY_EMAIL_PATH}?token=${token}`,
  });
}

export function addEmail(store: Store, member: Member, text: string): void {
  const address = text.trim();
  if (!isEmailAddress(address)) {
    throw badInput('That is not an email address');
  }
  // `emailOf` also finds the member's own unverified addresses, so the same one can't be added
  // twice, even in different case.
  if (emailOf(member, address) || belongsToAnother(store, member, address)) {
    throw badInput('That address is already in use');
  }
  store.lastEmailId += 1;
  // The first address becomes the primary one, even before it is verified.
  const primary = member.emails.length === 0;
  const email = { id: store.lastEmailId, address, valid: false, primary, showInProfile: false };
  member.emails.push(email);
  mailVerificationLink(store, member, email);
}

/** False if somebody else has verified the address first. */
export function verifyEmail(store: Store, member: Member, email: Email): boolean {
  // Nothing has changed at this point: the address stays unverified and its links unspent.
  if (belongsToAnother(store, member, email.address)) return false;
  email.valid = true;
  // Several links may have been mailed to this address. Those to the member's other addresses stay
  // usable.
  spendLinks(store, { purpose: 'verifyEmail', memberId: member.id, to: email.address });
  return true;
}
