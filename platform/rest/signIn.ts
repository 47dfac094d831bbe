import { memberByPassword } from '../passwords';
import { phrasesFor } from '../phrases';
import { findMemberSigningIn } from '../store/members';
import { type Call, route } from './route';
import { keysFor } from './sessionKeys';

/** Anybody can report failures, so only the latest are kept. */
const KEPT_FAILURES = 100;

/** Password sign-in, and the lookup of a member's sign-in method. */
export const signInRoutes = [
  route('GET /auth_servers/1/login.json', ({ store, query }) => {
    const member = query.get('singleButtonSignOn')
      ? store.members.find(({ authType }) => authType !== 'local')
      : findMemberSigningIn(store, query.get('usercheck'));
    return { auth_servers: [{ type: member?.authType ?? 'local', settings: {} }] };
  }),

  route('POST /login.json', signIn),

  route('PUT /failedSSOlogin/1/track.json', ({ store, values }) => {
    store.signInFailures.push({ ...(values.params as object) });
    store.signInFailures.splice(0, store.signInFailures.length - KEPT_FAILURES);
    return {};
  }),
];

/** A failed sign-in responds with status 200 and an error message. */
function signIn({ store, values }: Call) {
  const phrases = phrasesFor(store, null);
  const reject = (error_msg?: string) => ({ params: { error_msg } });
  if (!values.password) return reject(phrases.enter_password);

  const member = memberByPassword(store, values.username, values.password);
  if (!member) return reject(phrases.login_wrong_credentials);
  if (member.disabled) return reject(phrases.login_account_disabled);
  return { auth_info: { ...keysFor(store.sessions.start(member.id)), redirect_url: '/' } };
}
