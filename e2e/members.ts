import type { Page } from '@playwright/test';
import type { Platform } from '../platform/server';

export const ADA = 'Ada Okonkwo-Lindqvist';
export const JUN = 'Jun Hoshino';

/** A new session of a member, begun beside the page. */
export async function sessionOf(page: Page, platform: Platform, username: string) {
  const answer = await page.request.post(`${platform.url}/login.json`, {
    data: { username, password: username },
  });
  const { session_key, shared_key } = (await answer.json()).auth_info;
  return { session_key, shared_key } as { session_key: string; shared_key: string };
}

/** Starts at an address with a member's session, as a browser that was used before. */
export async function openAs(page: Page, platform: Platform, username: string, address = '/') {
  const { session_key, shared_key } = await sessionOf(page, platform, username);
  await page.context().addCookies([
    { name: 'session_key', value: session_key, url: platform.url },
    { name: 'shared_key', value: shared_key, url: platform.url },
  ]);
  await page.goto(address);
}

/** The header's button with a member's picture: who sees it is signed in. */
export const profileButton = (page: Page, name: string) => page.getByRole('button', { name });

/** Signs out by the menu behind it. */
export async function signOut(page: Page, name: string) {
  await profileButton(page, name).click();
  await page.getByRole('menuitem', { name: 'Sign out' }).click();
}
