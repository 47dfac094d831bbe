import { openAs } from './members';
import { expect, test } from './test';

test.use({ viewport: { width: 400, height: 800 } });

for (const back of ['browser', 'header']) {
  test(`the ${back}'s Back before the post has rendered ends on the list`, async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, 'jun');
    const row = page.locator('main a[href*="/posts/"]').first();
    await expect(row).toBeVisible();
    await row.evaluate(async (link: HTMLElement, back) => {
      // React schedules the route's render through a message port: hold it until Back is done.
      const { postMessage } = MessagePort.prototype;
      const held: MessagePort[] = [];
      MessagePort.prototype.postMessage = function hold() {
        held.push(this);
      };
      const nextTask = () => new Promise((resolve) => setTimeout(resolve));
      link.click();
      await nextTask();
      if (back === 'browser') {
        history.back();
        await new Promise((resolve) => addEventListener('popstate', resolve));
      } else {
        document.querySelector<HTMLElement>('[aria-label="Back to the list"]')?.click();
      }
      await nextTask();
      MessagePort.prototype.postMessage = postMessage;
      for (const port of held) port.postMessage(null);
    }, back);

    if (back === 'header')
      await expect(page.locator('main [aria-current="true"]').first()).toBeAttached();
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
    await expect(page.getByRole('button', { name: 'Back to the list' })).toHaveCount(0);
    await expect(row).toBeInViewport();
  });
}
