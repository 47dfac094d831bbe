import type { Page } from '@playwright/test';

/** What may load until a first screen shows, however large the client grows. Bytes are gzipped. */
export const budgets = {
  signIn: { scriptBytes: 250_000, requests: 20 },
  homeFeed: { scriptBytes: 360_000, requests: 55 },
  /** Beyond the frame's, for any later screen. */
  screen: { scripts: 15 },
  /** What a screen may cost in an organisation of 5,000 members, in times of what it costs in the demo. */
  largeOrganisation: { processor: 1.5, bytes: 2 },
};

/** Runs in the page: marks the frame in which the selector first matches. */
function markFirstMatch(selector: string) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    requestAnimationFrame(() => performance.mark('shown'));
  });
  observer.observe(document, { childList: true, subtree: true });
}

export const markWhenShown = (page: Page, selector: string) =>
  page.addInitScript(markFirstMatch, selector);

/** The requests that began before the mark of `markWhenShown`, and have ended since. */
export async function requestsUntilShown(page: Page) {
  const requests = await page.evaluate(() => {
    const shownAt = performance.getEntriesByName('shown')[0]?.startTime ?? 0;
    return performance
      .getEntries()
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ startTime }) => startTime <= shownAt)
      .map(({ name, encodedBodySize }) => ({ url: name, bytes: encodedBodySize }));
  });
  const scripts = requests.filter(({ url }) => url.endsWith('.js'));
  return {
    count: requests.length,
    scriptBytes: scripts.reduce((sum, { bytes }) => sum + bytes, 0),
    listing: requests.map(({ url, bytes }) => `${bytes} ${url}`).join('\n'),
  };
}
