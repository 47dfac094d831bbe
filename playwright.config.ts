import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: Number(process.env.TEST_WORKERS) || undefined,
  forbidOnly: Boolean(process.env.CI),
  // In case the machine stalls. `npm test` names what needed it.
  retries: 1,
  timeout: 90_000,
  // Generous for busy machines; passing tests don't wait this long.
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    browserName: 'chromium',
    viewport: { width: 1300, height: 850 },
    screenshot: 'only-on-failure',
    // Text that is still fading in would fail the accessibility check's contrast rule.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: process.env.CHROMIUM || undefined,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        // A test's page is gone before optimised code pays off: this saves a fifth of the processor time.
        '--js-flags=--no-opt --no-maglev',
      ],
    },
  },
});
