import { chromium, type Page } from '@playwright/test';
import { openAs } from '../e2e/members';
import { createPlatform } from '../platform/server';

const FOLDER = 'screenshots';
const DESKTOP = { width: 1300, height: 800 };
const PHONE = { width: 400, height: 800 };

interface Shot {
  file: string;
  username: string;
  url: string;
  viewport: typeof DESKTOP;
  colorScheme?: 'dark';
  /** Opens what the picture is about, and waits for it. */
  prepare: (page: Page) => Promise<void>;
}

const platform = await createPlatform({ control: true });

/** The pictures in README.md. */
const shots: Shot[] = [
  {
    file: 'reading.png',
    username: 'jun',
    url: '/',
    viewport: DESKTOP,
    async prepare(page) {
      await page.getByText('We are buying the old boathouse').first().click();
      // A link in the text, which shows its address until the name is known.
      await page.getByRole('link', { name: 'Events & outings', exact: true }).waitFor();
      await page.getByRole('button', { name: /^View image/ }).waitFor();
    },
  },
  {
    file: 'chat.png',
    username: 'kwabena',
    url: `/rooms/${platform.control?.room('Early shift').id}/chat`,
    viewport: DESKTOP,
    prepare: (page) => page.getByText('For Rasmus: this is the turn I meant.').waitFor(),
  },
  {
    file: 'phone.png',
    username: 'jun',
    url: '/',
    viewport: PHONE,
    colorScheme: 'dark',
    prepare: (page) => page.getByText('We are buying the old boathouse').first().waitFor(),
  },
];

/** Runs in the page, for the part that is in the window. */
const picturesAreLoaded = () =>
  [...document.images].every(
    (image) => image.complete || image.getBoundingClientRect().top > innerHeight,
  );

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined });
for (const { file, username, url, prepare, ...look } of shots) {
  const page = await browser.newPage({
    ...look,
    baseURL: platform.url,
    reducedMotion: 'reduce',
  });
  await openAs(page, platform, username, url);
  await prepare(page);
  await page.waitForLoadState('networkidle');
  await page.waitForFunction(picturesAreLoaded);
  await page.screenshot({ path: `${FOLDER}/${file}` });
  console.log(`${FOLDER}/${file}`);
}
await browser.close();
await platform.close();
