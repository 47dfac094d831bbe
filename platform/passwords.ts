import { mailLink, spendLinks } from './mailedLinks';
import type { Store } from './store';
import { findMemberSigningIn, type Member } from './store/members';

export const SHORTEST_PASSWORD = 6;

export const isAcceptablePassword = (password: unknown): password is string =>
  typeof password === 'string' && password.length >= SHORTEST_PASSWORD;

/** The member who signs in with this name and password. Their account may be disabled. */
export function memberByPassword(store: Store, username: unknown, password: unknown) {
  const member = findMemberSigningIn(store, username);
  return member?.password && member.password === password ? member : undefined;
}

/** Also invalidates the password links that are still in the member's mailbox. */
export function setPassword(store: Store, member: Member, password: string): void {
  member.password = password;
  spendLinks(store, { purpose: 'password', memberId: member.id });
}

/** Mails a link to the form for a new password. False if the member has no address. */
export function mailPasswordLink(store: Store, member: Member, subject: string): boolean {
  const to = member.emails.find(({ primary }) => primary)?.address;
  if (!to) return false;
  mailLink(store, {
    purpose: 'password',
    memberId: member.id,
    to,
    subject,
    // The form expects an email address as the user name.
    path: (token) => `/?${new URLSearchParams({ pw_token: token, username: to })}`,
  });
  return true;
}
