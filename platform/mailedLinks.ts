import { randomBytes } from 'node:crypto';
import { HOUR, secondsNow } from './clock';
import type { Store } from './store';
import type { LinkPurpose, MailedLink } from './store/mails';

const TOKEN_BYTES = 16;
/** In seconds. */
const LINK_LIFETIME = 72 * HOUR;

interface LinkMail extends Omit<MailedLink, 'expires'> {
  subject: string;
  /** The link's path and query. */
  path: (token: string) => string;
}

/** Mails a single-use link. */
export function mailLink(store: Store, { subject, path, ...link }: LinkMail): void {
  const token = randomBytes(TOKEN_BYTES).toString('hex');
  store.mailedLinks.set(token, { ...link, expires: secondsNow() + LINK_LIFETIME });
  const mail = { to: link.to, subject, values: { link: store.url + path(token) } };
  store.mails.push(mail);
  store.onLinkMailed?.(mail);
}

/** Undefined if the token is unknown, spent, expired or meant for something else. */
export function findLink(store: Store, purpose: LinkPurpose, token: unknown) {
  const link = typeof token === 'string' ? store.mailedLinks.get(token) : undefined;
  if (link?.purpose !== purpose || link.expires < secondsNow()) return undefined;
  // An address that was removed from the account must not lead back into it.
  const member = store.members.get(link.memberId);
  const email = member?.emails.find(({ address }) => address === link.to);
  return member && email && !member.disabled ? { ...link, member, email } : undefined;
}

/** Invalidates a member's links for one purpose: all of them, or those mailed to one address. */
export function spendLinks(
  { mailedLinks }: Store,
  { purpose, memberId, to }: Pick<MailedLink, 'purpose' | 'memberId'> & { to?: string },
): void {
  for (const [token, link] of mailedLinks) {
    const matches = link.purpose === purpose && link.memberId === memberId;
    if (matches && (to ?? link.to) === link.to) mailedLinks.delete(token);
  }
}
