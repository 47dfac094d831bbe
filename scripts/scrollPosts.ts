import type { CDPSession, Page } from '@playwright/test';

const LONGEST_ROOM = 'Weather station logbook';
/** As a member who looks for something: pixels per second, and for how many seconds. */
const SPEED = 1500;
const SECONDS = 4;

/** Brings the room with the most posts into the home feed of the member who is signed in. */
export async function showLongestRoom(page: Page, url: string) {
  const cookies = await page.context().cookies(url);
  const headers = Object.fromEntries(
    cookies.map(({ name, value }) => [`x-ostel-${name.replace('_', '-')}`, value]),
  );
  const ask = async (query: string) => {
    const answer = await page.request.post(`${url}/graphql`, { headers, data: { query } });
    return (await answer.json()).data;
  };
  const { getRooms } = await ask('{ getRooms(visibility: "all") { id name } }');
  const { id } = getRooms.find(({ name }: { name: string }) => name === LONGEST_ROOM);
  await ask(`mutation { setShowRoomPostsInHomefeed(roomId: ${id}) { id } }`);
}

/** Milliseconds of each frame for a while. */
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

/** Scrolls the home feed at its start, in its middle and to its end, once all of it has come. */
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
