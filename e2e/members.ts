import type { Page } from '@playwright/test';
import type { Platform } from '../platform/server';

export const ADA = 'Ada Okonkwo-Lindqvist';
export const JUN = 'Jun Hoshino';

/** Signs a member in through the API and returns the session keys. */
export async function sessionOf(page: Page, platform: Platform, username: string) {
  const response = await page.request.post(`${platform.url}/login.json`, {
    data: { username, password: username },
  });
  const { session_key, shared_key } = (await response.json()).auth_info;
  return { session_key, shared_key } as { session_key: string; shared_key: string };
}

/** Opens a URL with the member already signed in. */
export async function openAs(page: Page, platform: Platform, username: string, url = '/') {
  const { session_key, shared_key } = await sessionOf(page, platform, username);
  await page.context().addCookies([
    { name: 'session_key', value: session_key, url: platform.url },
    { name: 'shared_key', value: shared_key, url: platform.url },
  ]);
  await page.goto(url);
}

/** The avatar button in the header. Visible only when the member is signed in. */
export const profileButton = (page: Page, name: string) => page.getByRole('button', { name });

/** Signs out through the profile menu. */
export async function signOut(page: Page, name: string) {
  await profileButton(page, name).click();
  await page.getByRole('menuitem', { name: 'Sign out' }).click();
}
