import { openAs } from './members';
import { expect, test } from './test';

test.use({ viewport: { width: 400, height: 800 } });

for (const back of ['browser', 'header']) {
  test(`the ${back}'s Back before the post has rendered ends on the list`, async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, 'jun');
    // The first link is an invitation, above the list.
    const row = page.locator('main a[href*="/posts/"]').nth(1);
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
        const button = document.querySelector<HTMLElement>('[title="Back to the list"]');
        if (!button) throw new Error('The header has no Back button yet');
        button.click();
      }
      await nextTask();
      MessagePort.prototype.postMessage = postMessage;
      for (const port of held) port.postMessage(null);
    }, back);

    await expect(page).toHaveURL('/');
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
    await expect(page.getByRole('button', { name: 'Back to the list' })).toHaveCount(0);
    await expect(row).toBeInViewport();
  });
}

test('a link from a post to its folder shows the posts there', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  const post = page.getByText('Frost tonight').first();
  for (const from of ['home feed', 'room']) {
    await post.click();
    await page.getByRole('link', { name: 'Daily notes' }).click();
    await expect(page).toHaveURL(/\/rooms\/2\?folder=/);
    await expect(page.getByRole('button', { name: 'Back to the list' })).toHaveCount(0);
    await expect(post, `from the ${from}`).toBeInViewport();
  }
});

test('a link from a post to a list of which nothing is open shows that list', async ({
  page,
  platform,
}) => {
  const { id } = platform.control.colleague('ada').publishPost({
    room: 'Ideas',
    title: 'Fire drill',
    text: '<p><a href="/prerequisites/FIRE-1">Read these first</a></p>',
  });
  await openAs(page, platform, 'jun', `/posts/${id}`);
  await page.getByRole('link', { name: 'Read these first' }).click();
  await expect(page.getByText('Unique ID: FIRE-1')).toBeInViewport();
});

interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/** Counts rendered components through the hook that React offers its developer tools. */
function countRenders() {
  const PERFORMED_WORK = 1;
  const count = (fiber: Fiber | null): number => {
    if (!fiber) return 0;
    const below = fiber.child === fiber.alternate?.child ? 0 : count(fiber.child);
    return (fiber.flags & PERFORMED_WORK) + below + count(fiber.sibling);
  };
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_id: number, root: { current: Fiber }) {
      sessionStorage.renders = Number(sessionStorage.renders ?? 0) + count(root.current);
    },
  };
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
}

test('a change of pane re-renders neither the list nor the post', async ({ page, platform }) => {
  await page.addInitScript(countRenders);
  await openAs(page, platform, 'jun');
  await page.locator('main a[href*="/posts/"]').first().click();
  await expect(page.getByRole('article')).toBeInViewport({ ratio: 0.1 });
  const renders = await page
    .getByRole('button', { name: 'Back to the list' })
    .evaluate(async (back: HTMLElement) => {
      sessionStorage.renders = 0;
      back.click();
      // React commits a click's update in a microtask.
      await Promise.resolve();
      return Number(sessionStorage.renders);
    });
  expect(renders).toBeGreaterThan(0);
  expect(renders).toBeLessThan(250);
});
