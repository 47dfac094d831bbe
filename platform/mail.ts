import { HOUR, secondsNow } from './clock';
import type { Actor, Context } from './context';
import { csvOf } from './csv';
import { badInput, failure } from './guards';
import type { Mail } from './store/mails';
import { isTeamAdministrator } from './store/members';

/**
 * Without commas, since a member's addresses are also sent as one comma-separated text. Only one dot
 * can match the pattern's, so that a text full of dots isn't tried from each of them.
 */
export const isEmailAddress = (text: string) => /^[^\s@,]+@[^\s@,][^\s@,.]*\.[^\s@,]+$/.test(text);

/** To addresses that aren't the sender's own. */
const MOST_MAILS_AN_HOUR = 50;

/**
 * Refuses members who mail too much. Call this before mailing to an address that the caller typed:
 * it may be anybody's, also outside the organisation.
 */
export function requireMailAllowance(
  { store, member }: Pick<Actor, 'store' | 'member'>,
  addresses: string[],
): void {
  const own = member.emails.filter(({ valid }) => valid).map(({ address }) => address);
  const now = secondsNow();
  const sent = (store.mailsToOthers.get(member.id) ?? []).filter((time) => time > now - HOUR);
  sent.push(...addresses.filter((address) => !own.includes(address)).map(() => now));
  if (sent.length > MOST_MAILS_AN_HOUR) {
    throw failure('You have sent too many mails. Try again in an hour.', 'TOO_MANY_REQUESTS');
  }
  store.mailsToOthers.set(member.id, sent);
}

/** For addresses that are to get an account. Administrators invite whole departments at once. */
export function requireInvitationAllowance(actor: Actor, addresses: string[]): void {
  if (!isTeamAdministrator(actor.member)) requireMailAllowance(actor, addresses);
}

/** Mails to one address, or several separated by commas, as in a member's `email`. */
export function mailTo(context: Context, typed: string, mail: Omit<Mail, 'to'>) {
  const addresses = typed.split(',').map((address) => address.trim());
  if (!addresses.every(isEmailAddress)) throw badInput('Not an email address');
  requireMailAllowance(context, addresses);
  for (const to of addresses) context.store.mails.push({ to, ...mail });
  return true;
}

/** Mails a CSV to the addresses that the caller typed. */
export const mailReport = (context: Context, typed: string, subject: string, rows: unknown[][]) =>
  mailTo(context, typed, { subject, values: {}, csv: csvOf(rows) });
