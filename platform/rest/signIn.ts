import { phrasesOf } from '../phrases';
import { memberNamed } from '../store/members';
import { type Call, route } from './route';
import { keysFor } from './sessionKeys';

/** Sign-in by password, and the question how somebody signs in. */
export const signInRoutes = [
  route('GET /auth_servers/1/login.json', ({ store, query }) => {
    const member = query.get('singleButtonSignOn')
      ? store.members.find(({ authType }) => authType !== 'local')
      : memberNamed(store, query.get('usercheck'));
    return { auth_servers: [{ type: member?.authType ?? 'local', settings: {} }] };
  }),

  route('POST /login.json', signIn),

  route('PUT /failedSSOlogin/1/track.json', ({ store, values }) => {
    store.signInFailures.push({ ...(values.params as object) });
    return {};
  }),
];

/** A refusal is an answer with a text, not an error status. */
function signIn({ store, values }: Call) {
  const phrases = phrasesOf(null);
  const refuse = (error_msg?: string) => ({ params: { error_msg } });
  if (!values.password) return refuse(phrases.enter_password);

  const member = memberNamed(store, values.username);
  if (!member?.password || member.password !== values.password) {
    return refuse(phrases.login_wrong_credentials);
  }
  if (member.disabled) return refuse(phrases.login_account_disabled);
  return { auth_info: { ...keysFor(store.sessions.start(member.id)), redirect_url: '/' } };
}
