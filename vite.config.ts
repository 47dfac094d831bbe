import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { namedIcons } from './scripts/namedIcons.ts';
import { serviceWorker } from './scripts/serviceWorker.ts';
import { startupChunks } from './scripts/startupChunks.ts';
import { storedIcons } from './scripts/storedIcons.ts';

const folder = (name: string) => fileURLToPath(new URL(`./${name}`, import.meta.url));

export default defineConfig({
  root: folder('app'),
  plugins: [react(), startupChunks(), namedIcons, storedIcons, serviceWorker],
  resolve: {
    alias: { app: folder('app'), lib: folder('lib'), platform: folder('platform') },
  },
  define: { 'globalThis.__DEV__': 'false' },
  build: {
    outDir: folder('dist'),
    emptyOutDir: true,
    target: 'es2022',
    chunkSizeWarningLimit: 700,
    rolldownOptions: {
      treeshake: {
        // These folders have no side effects, so unused modules can be tree-shaken.
        moduleSideEffects: [
          { test: /app\/(_helpers\/hooks|vantor\/(gql\/src|hooks))\//, sideEffects: false },
        ],
      },
    },
  },
  test: {
    root: folder('.'),
    setupFiles: ['scripts/unitTestSetup.ts'],
    maxWorkers: Number(process.env.TEST_WORKERS) || undefined,
    restoreMocks: true,
    // Style sheets are empty in tests, except those that are imported as text.
    css: { include: [/\?raw$/] },
    testTimeout: 30_000,
    hookTimeout: 30_000,
    expect: { poll: { timeout: 10_000 } },
    environmentOptions: { jsdom: { url: 'http://127.0.0.1/' } },
    // Setting up jsdom takes longer than most unit tests run, so only component tests get it.
    // Other tests opt in with an environment comment at the top of the file.
    projects: [
      { extends: true, test: { name: 'rules', include: ['{app,lib,scripts}/**/*.test.ts'] } },
      // Each test creates its own platform, so the files can share their loaded modules.
      {
        extends: true,
        test: { name: 'platform', include: ['platform/**/*.test.ts'], isolate: false },
      },
      {
        extends: true,
        test: {
          name: 'components',
          include: ['{app,lib}/**/*.test.tsx'],
          environment: 'jsdom',
        },
      },
    ],
  },
});
