import type { CDPSession, Page } from '@playwright/test';

const LONGEST_ROOM = 'Weather station logbook';
/** Scroll speed of a user skimming the list, in pixels per second, and the duration. */
const SPEED = 1500;
const SECONDS = 4;

/** Adds the room with the most posts to the signed-in member's home feed. */
export async function showLongestRoom(page: Page, url: string) {
  const cookies = await page.context().cookies(url);
  const headers = Object.fromEntries(
    cookies.map(({ name, value }) => [`x-ostel-${name.replace('_', '-')}`, value]),
  );
  const request = async (query: string) => {
    const response = await page.request.post(`${url}/graphql`, { headers, data: { query } });
    return (await response.json()).data;
  };
  const { getRooms } = await request('{ getRooms(visibility: "all") { id name } }');
  const { id } = getRooms.find(({ name }: { name: string }) => name === LONGEST_ROOM);
  await request(`mutation { setShowRoomPostsInHomefeed(roomId: ${id}) { id } }`);
}

/** Records each frame's duration in milliseconds, for `SECONDS` seconds. */
const watchFrames = (page: Page) =>
  page.evaluate(async (duration) => {
    const frames: number[] = [];
    let last = await new Promise(requestAnimationFrame);
    for (const end = last + duration; last < end; ) {
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    }
    return frames;
  }, SECONDS * 1000);

/** Loads the whole home feed, then measures scrolling at its start, middle and end. */
export async function scrollPosts(page: Page, devtools: CDPSession, slowdown: number) {
  const panel = page.getByRole('tabpanel').locator('..');
  await panel.getByRole('listitem').first().waitFor();
  const scrollTo = (share: number) =>
    panel.evaluate((element, part) => {
      element.scrollTo(0, part * element.scrollHeight);
      return element.scrollHeight;
    }, share);

  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  let height = 0;
  for (let unchanged = 0; unchanged < 20; unchanged++) {
    const now = await scrollTo(1);
    if (now > height) unchanged = 0;
    height = Math.max(height, now);
    await page.waitForTimeout(50);
  }
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });

  const box = await panel.boundingBox();
  const distance = SPEED * SECONDS;
  const frames: number[] = [];
  for (const start of [0, 0.5, 1 - distance / height]) {
    await scrollTo(start);
    await page.waitForTimeout(1000);
    const watched = watchFrames(page);
    await devtools.send('Input.synthesizeScrollGesture', {
      x: (box?.x ?? 0) + 100,
      y: (box?.y ?? 0) + 100,
      yDistance: -distance,
      speed: SPEED,
      gestureSourceType: 'mouse',
    });
    frames.push(...(await watched));
  }
  return frames;
}
