/*
 * Replaces a forgotten password in two steps: GET mails a link to a local member, and PUT
 * exchanges the link's token and a user name for the new password. The PUT checks come before the
 * change, so a password that is too short leaves the old one and its sessions in place.
 */
import { isEmailAddress } from '../mail';
import { findLink } from '../mailedLinks';
import { isAcceptablePassword, mailPasswordLink, setPassword } from '../passwords';
import { findMemberSigningIn } from '../store/members';
import { route } from './route';

/** Password reset: the emailed link carries a single-use token. */
export const passwordRoutes = [
  route('GET /login.json', ({ store, query }) => {
    const member = findMemberSigningIn(store, query.get('reset_request') ?? query.get('email'));
    if (!member || member.disabled) return {};
    if (member.authType !== 'local') return { exists: 'remote' };
    return mailPasswordLink(store, member, 'Choose a new password') ? { exists: 'local' } : {};
  }),

  route('PUT /login.json', ({ store, values }) => {
    const { username, password, pw_token } = values;
    const member = findLink(store, 'password', pw_token)?.member;
    // The token alone isn't enough: the name sent along must lead to the same member.
    if (!member || member !== findMemberSigningIn(store, username)) return { token_mismatch: true };
    if (!isAcceptablePassword(password)) return { errors: ['too_short'] };
    setPassword(store, member, password);
    // Sign out anyone who used the old password.
    store.sessions.endAllOf(member.id);
    return {};
  }),

  route('GET /validate/0/login.json', ({ query }) => ({
    email: [{ valid: isEmailAddress(query.get('username') ?? '') }],
  })),
];
