import type { Page, Request } from '@playwright/test';
import { routes } from '../app/navigation/routes';
import { de } from '../lib/phrases/de';
import { en } from '../lib/phrases/en';
import { watchForEnglish } from './englishTexts';
import { openAs, requestAs } from './members';
import { ADMINISTRATOR, MEMBER, roomsWithPage, urlsFor } from './routeUrls';
import { accessibilityFaults, expect, test, watchErrors } from './test';

/**
 * Phones are checked for what is too wide or in English, desktops with axe; each screen is opened on
 * both.
 */
const visits = [
  { who: 'a member', username: 'jun', rights: MEMBER, isPhone: true },
  { who: 'a room owner', username: 'fatou', rights: MEMBER, ownsRooms: true, isPhone: false },
  { who: 'an administrator', username: 'ada', rights: ADMINISTRATOR, isPhone: true },
  { who: 'an administrator', username: 'ada', rights: ADMINISTRATOR, isPhone: false },
];

/** Logs an error for each phrase that a screen asks for and neither the server nor the client has. */
function reportMissingPhrases(own: string[]) {
  const parse = JSON.parse;
  JSON.parse = (text, reviver) => {
    const value = parse(text, reviver);
    if (value?.language_map) {
      value.language_map = new Proxy(value.language_map, {
        get(phrases, id) {
          if (!(id in phrases) && !own.includes(String(id)))
            console.error(`There is no phrase "${String(id)}"`);
          return phrases[id];
        },
      });
    }
    return value;
  };
}

const LOADERS = [en, de].map(({ list_loading }) => `[aria-label="${list_loading}"]`);

/** Returns a function that lists the requests, spinners and skeletons on screen. */
function watchLoading(page: Page) {
  const requests = new Set<Request>();
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));

  return async () => {
    const loaders = await page.evaluate(async (selector) => {
      await new Promise((resolve) => requestIdleCallback(resolve));
      return [...document.querySelectorAll(selector)]
        .filter((loader) => {
          const { top, bottom, left, right } = loader.getBoundingClientRect();
          const isInView = top < innerHeight && bottom > 0 && left < innerWidth && right > 0;
          return isInView && loader.checkVisibility({ visibilityProperty: true });
        })
        .map((loader) => loader.outerHTML.slice(0, 300));
    }, `${LOADERS}, [role="status"]:has(svg)`);
    return [...[...requests].map((request) => request.url()), ...loaders];
  };
}

/** What is wider than the page. */
const tooWideIn = (page: Page) =>
  page.evaluate(() => {
    // Strips and tables may scroll sideways, the page may not.
    const isStrip = (element: Element) =>
      /auto|scroll/.test(getComputedStyle(element).overflowX) &&
      element.clientHeight < innerHeight / 2;
    const isInStrip = (element: Element | null): boolean =>
      element !== null && (isStrip(element) || isInStrip(element.parentElement));
    return [...document.body.querySelectorAll('*')]
      .filter((element) => {
        const { left, right, width } = element.getBoundingClientRect();
        const isInView = left < innerWidth && right > 0 && width > 1;
        // Text for screen readers stands in a box of one pixel.
        const isHidden = element.parentElement?.clientWidth === 1;
        return (
          isInView &&
          !isHidden &&
          (left < -1 || right > innerWidth + 1) &&
          element.checkVisibility({ visibilityProperty: true }) &&
          // A map draws beyond its frame, which cuts that off.
          !element.closest('[role="progressbar"], [role="grid"], .leaflet-container') &&
          !isInStrip(element.parentElement)
        );
      })
      .map((element) => `Too wide: ${element.outerHTML.slice(0, 300)}`);
  });

/** Only what is inside the frame scrolls, or there would be a second scrollbar beside each screen. */
const doesPageScroll = (page: Page) =>
  page.evaluate(() => document.documentElement.scrollHeight > innerHeight);

/** Sandboxed previews refuse the script that axe puts into every frame. */
const SANDBOXED = /Blocked script execution in 'about:srcdoc'/;

for (const visit of visits) {
  const { who, username, ownsRooms, isPhone } = visit;
  const look = isPhone ? 'on a phone, in German' : 'on a desktop, in English';

  test(`every screen works for ${who} ${look}`, async ({ page, platform, expectedErrors }) => {
    // Far more than it takes, for machines that are busy with other tests.
    test.setTimeout(300_000);
    const { control } = platform;
    const urls = urlsFor(visit, control);
    const language = isPhone ? 'de-DE' : 'en-US';
    await requestAs(page, platform, username, `mutation { setLanguage(code: "${language}") }`);
    const { authorId } = control.colleague(username).publishPost({ room: 'Ideas', title: 'Tea' });
    for (const name of ownsRooms ? Object.values(roomsWithPage) : []) {
      control.room(name).memberIds.add(authorId);
      control.room(name).ownerIds.add(authorId);
    }

    expectedErrors.push(SANDBOXED);
    const errors = watchErrors(page);
    const loading = watchLoading(page);
    const englishTexts = watchForEnglish(page);
    await page.addInitScript(reportMissingPhrases, Object.keys(en));
    if (isPhone) await page.setViewportSize({ width: 400, height: 850 });

    const faults: Record<string, string[]> = {};
    async function check(name: string) {
      await expect.poll(loading, { message: `${name} keeps loading`, intervals: [50] }).toEqual([]);
      const found = isPhone ? await tooWideIn(page) : await accessibilityFaults(page);
      if (isPhone) found.push(...(await englishTexts()).map((text) => `In English: ${text}`));
      if (await doesPageScroll(page)) found.push('The page itself scrolls');
      found.push(...errors.splice(0).filter((error) => !SANDBOXED.test(error)));
      if (found.length > 0) faults[name] = found;
    }

    await openAs(page, platform, username, routes.profileNotifications);
    await check(routes.profileNotifications);
    for (const tab of await page.getByRole('tab').all()) {
      await tab.click();
      await check(page.url());
    }
    for (const url of urls) {
      await page.evaluate((to) => {
        const router = window.OSTEL?.appRouter as {
          navigate(url: string, options: { trigger: boolean }): void;
        };
        router.navigate(to, { trigger: true });
      }, url);
      await check(url);
    }
    expect(faults).toEqual({});
  });
}
