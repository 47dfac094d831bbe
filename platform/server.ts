import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { controlOf, type PlatformControl } from './control';
import { Engine, type Seed } from './engine';
import { handleGraphQL } from './graphql/http';
import { hasApiKey, MANAGED_PATH, wrongKey } from './graphql/managedProtocol';
import { openSocketServer } from './graphql/socket';
import { createHTTPServer, urlOn } from './httpServer';
import { listen, stop } from './listen';
import { handleCORS } from './pages/crossOrigin';
import { servePage } from './pages/servePage';
import { type Pages, staticPages } from './pages/static';
import { startPluginServer } from './pluginServer/pluginServer';
import { handleREST } from './rest';
import { sendJSON } from './rest/send';
import type { MailListener } from './store/mails';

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
  /** Called for each mail with a single-use link. */
  onLinkMailed?: MailListener;
}

export interface Platform {
  url: string;
  /** Listed in the organisation's `trusted_plugin_servers`. */
  pluginServerUrl: string;
  /** Serves the same pages, but is not listed. */
  strangerUrl: string;
  close(): Promise<void>;
  control?: PlatformControl;
}

export type { PlatformControl };

const BUILT_CLIENT = join(import.meta.dirname, '../dist');

/** Starts an isolated platform that shares no state with others in the same process. */
export async function createPlatform(options: PlatformOptions = {}): Promise<Platform> {
  const { port = 0, dist = BUILT_CLIENT, control, seed } = options;
  const pages = options.pages ?? staticPages(dist);

  const server = createHTTPServer((request, response) =>
    handleRequest(engine, pages, request, response),
  );
  const pluginServer = await startPluginServer(() => engine);
  const stranger = await startPluginServer(() => engine);
  const closePluginServers = () => Promise.all([pluginServer.close(), stranger.close()]);
  const url = await listen(server, port).catch(async (error) => {
    await closePluginServers();
    throw error;
  });
  const engine: Engine = new Engine(url, pluginServer.url, seed, options.onLinkMailed);
  const sockets = openSocketServer(server, engine);
  const stopScheduler = engine.scheduler.start();

  return {
    url,
    pluginServerUrl: pluginServer.url,
    strangerUrl: stranger.url,
    control: control ? controlOf(engine, sockets.dropAll) : undefined,
    async close() {
      stopScheduler();
      sockets.dropAll();
      await Promise.all([stop(server), closePluginServers()]);
    },
  };
}

async function handleRequest(
  engine: Engine,
  pages: Pages,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const url = urlOn(engine.url, request);
  if (handleCORS(request, response)) return;
  if (request.method === 'POST' && url.pathname === '/graphql') {
    return handleGraphQL(engine, request, response);
  }
  if (request.method === 'POST' && url.pathname === MANAGED_PATH) {
    if (!hasApiKey(engine, request.headers)) return sendJSON(response, wrongKey, 401);
    return handleGraphQL(engine, request, response);
  }
  if (await handleREST(engine, request, response, url)) return;

  const isRead = request.method === 'GET' || request.method === 'HEAD';
  if (isRead && (await servePage(pages, request, response))) return;
  sendJSON(response, { error: 'Not found' }, 404);
}
