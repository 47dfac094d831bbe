/*
 * Tells a client how a member signs in, checks the password, and ends sessions. The lookup and
 * signIn both resolve the typed name through memberNamed, so they agree on who is meant; signIn
 * then starts a session and returns its two keys. Refusals are ordinary return values with an
 * error message, not thrown errors.
 */
import { phrasesOf } from '../phrases';
import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Session } from '../store/sessions';
import { type Call, route } from './route';

/** Sign-in by password or name of the identity provider's kind, and sign-out. */
export const sessionRoutes = [
  route('GET /auth_servers/1/login.json', ({ store, query }) => {
    // Single-button sign-on uses no name, so the first member who isn't local decides. With nobody
    // found, the answer is "local".
    const member = query.get('singleButtonSignOn')
      ? store.members.find(({ authType }) => authType !== 'local')
      : memberNamed(store, query.get('usercheck'));
    return { auth_servers: [{ type: member?.authType ?? 'local', settings: {} }] };
  }),

  route('POST /login.json', signIn),

  route('DELETE /login', ({ store, caller }) => {
    if (caller) store.sessions.end(caller.session);
    return { success: true };
  }),

  route('PUT /failedSSOlogin/1/track.json', ({ store, values }) => {
    store.signInFailures.push({ ...(values.params as object) });
    return {};
  }),
];

function signIn({ store, values }: Call) {
  const member = memberNamed(store, values.username);
  const phrases = phrasesOf(null);
  const refuse = (error_msg?: string) => ({ params: { error_msg } });
  if (!values.password) return refuse(phrases.enter_password);
  // An unknown name, a member without a password and a wrong password share one message. That an
  // account is disabled is told after the right password.
  if (!member?.password || member.password !== values.password) {
    return refuse(phrases.login_wrong_credentials);
  }
  if (member.disabled) return refuse(phrases.login_account_disabled);
  return { auth_info: { ...keysFor(store.sessions.start(member.id)), redirect_url: '/' } };
}

export function keysFor({ sessionKey, sharedKey }: Session) {
  return { session_key: sessionKey, shared_key: sharedKey };
}

/** People sign in with their user name or any of their addresses, in any letter case. */
export function memberNamed(store: Store, name: unknown): Member | undefined {
  if (typeof name !== 'string') return undefined;
  const wanted = name.trim().toLowerCase();
  return store.members.find(
    ({ username, emails }) =>
      username.toLowerCase() === wanted ||
      emails.some(({ address }) => address.toLowerCase() === wanted),
  );
}
