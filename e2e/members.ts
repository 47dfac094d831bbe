import { expect, type Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';

export const ADA = 'Ada Okonkwo-Lindqvist';
export const JUN = 'Jun Hoshino';

type Requester = Pick<Page, 'request'>;
type Server = Pick<Platform, 'url'>;

/** Signs a member in through the API and returns the session keys. */
export async function sessionOf({ request }: Requester, platform: Server, username: string) {
  const response = await request.post(`${platform.url}/login.json`, {
    data: { username, password: username },
  });
  const { session_key, shared_key } = (await response.json()).auth_info;
  return { session_key, shared_key } as { session_key: string; shared_key: string };
}

/** Runs a GraphQL operation as this member, without a page, and returns its data. */
export async function requestAs(
  requester: Requester,
  platform: Server,
  username: string,
  query: string,
  variables = {},
) {
  const { session_key, shared_key } = await sessionOf(requester, platform, username);
  const response = await requester.request.post(`${platform.url}/graphql`, {
    headers: { 'x-ostel-session-key': session_key, 'x-ostel-shared-key': shared_key },
    data: { query, variables },
  });
  return (await response.json()).data;
}

/** Signs a member in by cookies, before the page has loaded. */
export async function signIn(page: Page, platform: Server, username: string) {
  const { session_key, shared_key } = await sessionOf(page, platform, username);
  await page.context().addCookies([
    { name: 'session_key', value: session_key, url: platform.url },
    { name: 'shared_key', value: shared_key, url: platform.url },
  ]);
}

/** Opens a URL with the member already signed in. */
export async function openAs(page: Page, platform: Server, username: string, url = '/') {
  await signIn(page, platform, username);
  await page.goto(url);
}

/** The avatar button in the header. Visible only when the member is signed in. */
export const profileButton = (page: Page, name: string) =>
  page.getByRole('banner').getByRole('button', { name });

/** Signs out through the profile menu. */
export async function signOut(page: Page, name: string) {
  await profileButton(page, name).click();
  await page.getByRole('menuitem', { name: 'Sign out' }).click();
}

/** Ends every session on the server, and waits until the client has noticed. */
export async function expireSession(page: Page, control: PlatformControl) {
  control.expireSessions();
  // Nothing else is certain to send a request.
  control.dropSockets();
  await expect(page).toHaveURL(/login/);
  // Until then, what happens to an open post still reaches the page.
  await expect(page.locator('input[type=password]')).toBeVisible();
}
