import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';
import type { Pages } from './static';

/** Serves the client from source through Vite, with hot reload. */
export async function developmentPages(): Promise<Pages> {
  const { middlewares } = await createServer({
    configFile: fileURLToPath(new URL('../../vite.config.ts', import.meta.url)),
    server: { middlewareMode: true },
    appType: 'spa',
  });
  // Unknown API paths must not fall back to index.html. JSON imports have a query, so they pass.
  return (request, response, next) =>
    request.url?.endsWith('.json') ? next() : middlewares(request, response, next);
}
