import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';
import type { Pages } from './static';

/** The client straight from its sources, reloading itself on every change. */
export async function developmentPages(): Promise<Pages> {
  const { middlewares } = await createServer({
    configFile: fileURLToPath(new URL('../../vite.config.ts', import.meta.url)),
    server: { middlewareMode: true },
    appType: 'spa',
  });
  // Missing server paths must not be answered with the page; imported JSON carries a query.
  return (request, response, next) =>
    request.url?.endsWith('.json') ? next() : middlewares(request, response, next);
}
