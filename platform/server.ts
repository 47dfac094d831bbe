import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { join } from 'node:path';
import { controlOf, type PlatformControl } from './control';
import { Engine, type Seed } from './engine';
import { handleGraphQL } from './graphql/http';
import { openSocketServer } from './graphql/socket';
import { listen, stop } from './listen';
import { handleCORS } from './pages/crossOrigin';
import { type Pages, staticPages } from './pages/static';
import { withPageFiles } from './pages/withPageFiles';
import { handleREST } from './rest';
import { sendJSON } from './rest/send';

export interface PlatformOptions {
  /** Defaults to any free port. */
  port?: number;
  /** Folder of the built client. */
  dist?: string;
  /** Serves the pages instead of the built client, such as a development server's middleware. */
  pages?: Pages;
  /** Exposes the test controls. */
  control?: boolean;
  /** Seeds the store instead of the demo organisation. */
  seed?: Seed;
}

export interface Platform {
  url: string;
  close(): Promise<void>;
  control?: PlatformControl;
}

export type { PlatformControl };

const BUILT_CLIENT = join(import.meta.dirname, '../dist');

/** Starts an isolated platform that shares no state with others in the same process. */
export async function createPlatform(options: PlatformOptions = {}): Promise<Platform> {
  const { port = 0, dist = BUILT_CLIENT, control, seed } = options;
  const pages = withPageFiles(options.pages ?? staticPages(dist));

  const server = createServer();
  const url = await listen(server, port);
  const engine = new Engine(url, seed);
  const sockets = openSocketServer(server, engine);

  server.on('request', (request, response) => {
    handleRequest(engine, pages, request, response).catch((error) => {
      console.error(`${request.method} ${request.url?.split('?')[0]} failed:`, error);
      if (response.headersSent) response.destroy();
      else sendJSON(response, { error: 'Internal error' }, 500);
    });
  });

  return {
    url,
    control: control ? controlOf(engine, sockets.dropAll) : undefined,
    async close() {
      sockets.dropAll();
      await stop(server);
    },
  };
}

async function handleRequest(
  engine: Engine,
  pages: Pages,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const url = new URL(request.url ?? '/', engine.url);
  if (handleCORS(request, response)) return;
  if (request.method === 'POST' && url.pathname === '/graphql') {
    return handleGraphQL(engine, request, response);
  }
  if (await handleREST(engine, request, response, url)) return;

  const missing = () => sendJSON(response, { error: 'Not found' }, 404);
  if (request.method === 'GET' || request.method === 'HEAD') pages(request, response, missing);
  else missing();
}
