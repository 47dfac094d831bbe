import type { Page } from '@playwright/test';

export const COMMENT = '[data-comment-id]';

/** The part of React's internal tree that tells what a commit rendered. */
interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  memoizedProps: Record<string, unknown> | null;
}

/** Runs in the page: poses as React's developer tools, and marks each comment that renders. */
function markRenders() {
  const PERFORMED_WORK = 1;
  Object.assign(window, {
    // Only methods: tsx wraps named functions in a helper that the page doesn't have.
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject() {
        return 1;
      },
      onCommitFiberRoot(_: number, root: { current: Fiber }) {
        const queue: [Fiber, unknown][] = [[root.current, undefined]];
        for (const [fiber, enclosingId] of queue) {
          const id = fiber.memoizedProps?.['data-comment-id'] ?? enclosingId;
          if (id && fiber.flags & PERFORMED_WORK)
            performance.mark('comment rendered', { detail: id });
          if (fiber.child === fiber.alternate?.child) continue;
          for (let child = fiber.child; child; child = child.sibling) queue.push([child, id]);
        }
      },
    },
  });
}

export const watchRenders = (page: Page) => page.addInitScript(markRenders);

/** How many comments render during `action`. Needs `watchRenders`. */
export async function commentsRenderedBy(page: Page, action: () => Promise<unknown>) {
  await page.evaluate(() => performance.clearMarks('comment rendered'));
  await action();
  return page.evaluate(() => {
    const marks = performance.getEntriesByName('comment rendered') as PerformanceMark[];
    return new Set(marks.map(({ detail }) => detail)).size;
  });
}

/** Times from clicking a post in a list until its title, then its comments, are painted. */
export function openThread(page: Page, title: string) {
  return page.getByRole('link', { name: title }).evaluate(
    async (row: HTMLElement, [title = '', comment = '']) => {
      const clicked = performance.now();
      row.click();
      let post = 0;
      for (;;) {
        await new Promise(requestAnimationFrame);
        if (!document.querySelector('article')?.textContent.includes(title)) continue;
        const hasComments = document.querySelector(comment);
        await new Promise((painted) => setTimeout(painted));
        const passed = Math.round(performance.now() - clicked);
        post ||= passed;
        if (hasComments) return { post, comments: passed };
      }
    },
    [title, COMMENT],
  );
}

export async function loadWholeThread(page: Page) {
  const more = page.getByText('Load previous comments');
  const comments = page.locator(COMMENT);
  while (await more.count()) {
    const count = await comments.count();
    await more.dispatchEvent('click');
    await comments.nth(count).waitFor();
  }
}
