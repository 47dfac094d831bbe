import { fileURLToPath } from 'node:url';
import { build, type Plugin } from 'vite';

const ENTRY = fileURLToPath(new URL('../app/sw/worker.ts', import.meta.url));

/** Emits /sw.js. It is bundled on its own, since a chunk shared with the page would need a DOM. */
export const serviceWorker: Plugin = {
  name: 'service-worker',
  apply: 'build',
  async generateBundle() {
    const result = await build({
      configFile: false,
      logLevel: 'warn',
      build: { write: false, lib: { entry: ENTRY, name: 'worker', formats: ['iife'] } },
    });
    const [bundle] = [result].flat();
    if (!bundle || !('output' in bundle)) throw new Error('The service worker was not built');
    this.emitFile({ type: 'asset', fileName: 'sw.js', source: bundle.output[0].code });
  },
};
