/*
 * Plays an identity provider for single sign-on. GET shows a page whose form has no fields and
 * posts back to the same query string, so redirectToClient finds the member from the same
 * parameters that signInPage used. It then starts a session and hands the keys over in cookies, or
 * in the URL for a native scheme. providerMember serves both steps and rejects local members. The
 * metadata route describes us by an entity ID built from our own URL.
 */
import { phrasesFor } from '../phrases';
import type { Store } from '../store';
import { findMemberByLogin, type Member } from '../store/members';
import { type Call, route } from './route';
import { Reply } from './send';

/**
 * A fake identity provider: one page with one button.
 * The client's sign-in page has the same path, without the query string.
 */
export const singleSignOnRoutes = [
  route('GET /login?method=POST', ({ store, query }) => {
    return new Reply(200, signInPage(store, query), { 'Content-Type': 'text/html; charset=utf-8' });
  }),

  route('POST /login', redirectToClient),

  route('GET /metadata/:id/samlsp', ({ store, params }) => {
    const server = store.authServers.get(Number(params.id));
    if (server?.type !== 'saml20sp' || server.deleted) return new Reply(404, 'No such server');
    return new Reply(200, metadataOf(`${store.url}/metadata/${server.id}/samlsp`), {
      'Content-Type': 'application/samlmetadata+xml; charset=utf-8',
    });
  }),
];

/** What an identity provider reads about us. */
const metadataOf = (entityId: string) =>
  `<EntityDescriptor xmlns="urn:oasis:names:tc:SAML:2.0:metadata" entityID="${entityId}"/>`;

/** Redirects back to the client with either a session or an error message. */
function redirectToClient({ store, query }: Call) {
  const member = providerMember(store, query);
  if (!member || member.disabled) {
    // Encoded because a cookie value can't hold a semicolon or a space, which a phrase may
    // contain.
    const message = phrasesFor(store, null).login_unknown_to_provider ?? '';
    return redirect('/', [cookie('tmp-info_message', encodeURIComponent(message))]);
  }
  const { sessionKey, sharedKey } = store.sessions.start(member.id);
  const scheme = query.get('tmpnativebackloadurl');
  if (scheme && /^[a-z][a-z0-9]*$/i.test(scheme)) {
    return redirect(`${scheme}://?session_key=${sessionKey}&shared_key=${sharedKey}`);
  }
  return redirect('/', [cookie('session_key', sessionKey), cookie('shared_key', sharedKey)]);
}

/** Finds a single sign-on member. Single-button sign-on has no username and picks the first. */
function providerMember(store: Store, query: URLSearchParams): Member | undefined {
  const isProviders = ({ authType }: Member) => authType !== 'local';
  if (query.get('singleButtonSignOn')) return store.members.find(isProviders);
  const member = findMemberByLogin(store, query.get('username'));
  return member && isProviders(member) ? member : undefined;
}

const cookie = (name: string, value: string) => `${name}=${value}; Path=/; SameSite=Lax`;

/**
 * Status 303 makes the browser follow with a GET, although it arrived with a POST.
 */
const redirect = (to: string, cookies: string[] = []) =>
  new Reply(303, '', { Location: to, 'Set-Cookie': cookies });

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * One pass over the text, so an ampersand that an escape brings in isn't escaped again. Single
 * quotes stay, so attributes that take a value need double quotes.
 */
const escaped = (text: unknown) => String(text).replace(/[&<>"]/g, (char) => ESCAPES[char] ?? char);

function signInPage(store: Store, query: URLSearchParams): string {
  const { app_name, theme_color_a } = store.organisation.settings;
  // A name that fits no provider's member is shown as typed; the refusal follows when the form is
  // sent.
  const name = providerMember(store, query)?.displayName ?? query.get('username') ?? '';
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<link rel="icon" href="data:,">
<meta name="viewport" content="width=device-width">
<title>Work account</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; font: 1rem/1.5 sans-serif; background: #f2f3f6; color: #2b2d42 }
  form { box-sizing: border-box; width: min(22rem, 100vw - 2rem); padding: 2rem; background: #fff; border-radius: .5rem; box-shadow: 0 2px 12px #0002 }
  h1 { margin: 0 0 .25rem; font-size: 1.25rem }
  button { width: 100%; margin-top: 1rem; padding: .75rem; border: 0; border-radius: .375rem; font: inherit; font-weight: 600; color: #fff; background: ${escaped(theme_color_a)} }
</style>
<form method="post" action="/login?${escaped(query)}">
  <h1>Work account</h1>
  ${escaped(app_name)} asks who you are.<br><strong>${escaped(name)}</strong>
  <button>Sign in</button>
</form>
</html>`;
}
