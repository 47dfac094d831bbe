import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { kitWithoutVariables } from './scripts/kitWithoutVariables.ts';
import { licences } from './scripts/licences.ts';
import { namedIcons } from './scripts/namedIcons.ts';
import { namedPhrases } from './scripts/namedPhrases.ts';
import { serviceWorker } from './scripts/serviceWorker.ts';
import { startupChunks } from './scripts/startupChunks.ts';
import { storedIcons } from './scripts/storedIcons.ts';
import { unitTestProjects } from './scripts/unitTestProjects.ts';

const folder = (name: string) => fileURLToPath(new URL(`./${name}`, import.meta.url));

export default defineConfig({
  root: folder('app'),
  plugins: [
    react(),
    startupChunks(),
    kitWithoutVariables,
    namedIcons,
    namedPhrases,
    storedIcons,
    serviceWorker,
    licences,
  ],
  resolve: {
    alias: { app: folder('app'), lib: folder('lib'), platform: folder('platform') },
  },
  define: { 'globalThis.__DEV__': 'false' },
  build: {
    outDir: folder('dist'),
    emptyOutDir: true,
    target: ['chrome111', 'edge121', 'firefox121', 'safari16.4'],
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
    maxWorkers: Number(process.env.TEST_WORKERS) || undefined,
    restoreMocks: true,
    unstubGlobals: true,
    // Style sheets are empty in tests, except those that are imported as text.
    css: { include: [/\?raw$/] },
    testTimeout: 60_000,
    hookTimeout: 30_000,
    expect: { poll: { timeout: 10_000 } },
    // A failure shows the start of the page: whole ones would hide the other failures.
    env: { DEBUG_PRINT_LIMIT: '1500' },
    environmentOptions: { jsdom: { url: 'http://127.0.0.1/' } },
    projects: unitTestProjects,
  },
});
