import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';
import type { Pages } from './static';

/**
 * Serves the client from source through Vite, with hot reload. The platform must not wait for Vite:
 * after a restart, open pages reload as soon as Vite is back, and need the platform by then.
 */
export function developmentPages(): Pages {
  const starting = createServer({
    configFile: fileURLToPath(new URL('../../vite.config.ts', import.meta.url)),
    server: { middlewareMode: true },
    appType: 'spa',
  });
  return async (request, response, next) => {
    const { middlewares } = await starting;
    // Unknown API paths must not fall back to index.html. JSON imports have a query, so they pass.
    if (request.url?.endsWith('.json')) next();
    else middlewares(request, response, next);
  };
}
