import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A machine that stalls gets a second try; what fails twice is broken.
  retries: process.env.CI ? 1 : 0,
  timeout: 90_000,
  // Long enough for a busy machine: a test that passes does not wait for it.
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    browserName: 'chromium',
    viewport: { width: 1300, height: 850 },
    screenshot: 'only-on-failure',
    // What fades in can't be read for a moment, and the accessibility check would say so.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: process.env.CHROMIUM || undefined,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
