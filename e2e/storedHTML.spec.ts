import type { Page } from '@playwright/test';
import type { PlatformControl } from '../platform/server';
import { expect, expectAccessible, test } from './test';

/** Opens the organisation's "About us" page with the given HTML. */
async function openAbout(page: Page, control: PlatformControl, html: string) {
  control.settings({ about_us: html });
  await page.goto('/about');
}

test('malicious HTML runs no code, makes no external requests and stays contained', async ({
  page,
  platform,
}) => {
  const requestedHosts: string[] = [];
  page.on('request', (request) => requestedHosts.push(new URL(request.url()).hostname));
  await openAbout(
    page,
    platform.control,
    `<p>Read me</p>
    <script>document.title = 'ran'</script>
    <img src="/about" onerror="document.title = 'ran'">
    <svg onload="document.title = 'ran'"></svg>
    <p style="background: url(http://a.example/)">x</p>
    <p style="length: 1; set-property: 1; --a: 1">y</p>
    <iframe src="http://b.example/"></iframe>
    <div style="position: fixed; inset: 0; margin: -99rem">over everything</div>
    <a href="javascript:document.title = 'ran'">press me</a>`,
  );
  await page.getByText('press me').dispatchEvent('click');
  await page.getByText('« Back').click({ trial: true });
  await expect(page).toHaveTitle('About us');
  expect(new Set(requestedHosts)).toEqual(new Set([new URL(platform.url).hostname]));
  await expectAccessible(page);
});

test('a full HTML document is sandboxed and scaled to its container', async ({
  page,
  platform,
}) => {
  await openAbout(
    page,
    platform.control,
    `<htmlcode><body style="margin: 0"><p id="found" style="height: 400px; margin: 0"></p><script>
      try { found.textContent = top.localStorage.length } catch { found.textContent = 'Locked away' }
    </script></htmlcode>`,
  );
  const frame = page.locator('iframe[title="Formatted content"]');
  const rendered = frame.contentFrame().locator('iframe').contentFrame().getByText('Locked away');
  await expect(rendered).toBeVisible();
  const width = await frame.evaluate(
    (element) => element.parentElement?.parentElement?.clientWidth ?? 0,
  );
  await expect
    .poll(async () => Math.round((await frame.boundingBox())?.height ?? 0))
    .toBe(width / 2);
});
