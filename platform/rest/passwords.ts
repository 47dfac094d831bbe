import { randomBytes } from 'node:crypto';
import type { Store } from '../store';
import { findMemberByLogin, type Member } from '../store/members';
import { route } from './route';

const TOKEN_BYTES = 16;
const SHORTEST_PASSWORD = 6;

/** Password reset: the emailed link carries a single-use token. */
export const passwordRoutes = [
  route('GET /login.json', ({ store, query }) => {
    const member = findMemberByLogin(store, query.get('reset_request') ?? query.get('email'));
    if (member?.password) mailPasswordLink(store, member, 'Choose a new password');
    return { exists: member && (member.password ? 'local' : 'remote') };
  }),

  route('PUT /login.json', ({ store, values }) => {
    const { username, password, pw_token } = values;
    const member = findMemberByLogin(store, username);
    if (!member || store.passwordTokens.get(String(pw_token)) !== member.id) {
      return { token_mismatch: true };
    }
    if (typeof password !== 'string' || password.length < SHORTEST_PASSWORD) {
      return { errors: ['too_short'] };
    }
    store.passwordTokens.delete(String(pw_token));
    member.password = password;
    // Sign out anyone who used the old password.
    store.sessions.endAllOf(member.id);
    return {};
  }),

  route('GET /validate/0/login.json', ({ query }) => ({
    email: [{ valid: /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(query.get('username') ?? '') }],
  })),
];

export function mailPasswordLink(store: Store, member: Member, subject: string): void {
  const token = randomBytes(TOKEN_BYTES).toString('hex');
  store.passwordTokens.set(token, member.id);
  const query = new URLSearchParams({ pw_token: token, username: member.username });
  store.mails.push({
    to: member.emails.find(({ primary }) => primary)?.address ?? '',
    subject,
    values: { link: `${store.url}/?${query}` },
  });
}
