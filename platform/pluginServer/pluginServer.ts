import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { createHTTPServer, urlOn } from '../httpServer';
import { listen, stop } from '../listen';
import { handleCORS } from '../pages/crossOrigin';
import { Reply, sendReply } from '../rest/send';

function file(path: string, type: string) {
  const content = readFileSync(join(import.meta.dirname, path), 'utf8');
  return new Reply(200, content, {
    'Content-Type': `${type}; charset=utf-8`,
    // The page's URL may hold session keys.
    'Referrer-Policy': 'no-referrer',
  });
}

const SALES = '/plugincore/index.php/plugins/quib_drive';

const FILES = new Map([
  ['/', file('playground.html', 'text/html')],
  ['/playground.js', file('playground.js', 'text/javascript')],
  ['/playground.css', file('playground.css', 'text/css')],
  [`${SALES}/pd_test_control`, file('presentations.html', 'text/html')],
  [`${SALES}/metrics_presentations`, file('presentations.html', 'text/html')],
  ['/miniapp', file('miniApp.html', 'text/html')],
  ['/presentations.js', file('presentations.js', 'text/javascript')],
  ['/outside.css', file('../outside/outside.css', 'text/css')],
]);

const NOT_FOUND = new Reply(404, { error: 'No such page' });

/** Who a shared key belongs to. */
function visitor({ store }: Engine, sharedKey: string | null) {
  const session = store.sessions.findByShared(sharedKey);
  const member = session && store.members.get(session.memberId);
  return member && !member.disabled ? { id: member.id, name: member.displayName } : {};
}

/** The sign-on form of a site for employees only. An empty response denies access. */
function payslipsSignOn(engine: Engine, { headers }: IncomingMessage) {
  const member = contextOf(engine, keysOf(headers))?.member;
  if (!member || member.external) return {};
  return {
    url: 'https://payslips.tarn-thistle.example/session',
    post_params: { user: member.username, ticket: randomUUID() },
  };
}

function replyTo(engine: Engine, request: IncomingMessage): Reply {
  const { pathname, searchParams } = urlOn(engine.url, request);
  if (pathname === '/visitor.json') {
    return new Reply(200, visitor(engine, searchParams.get('shared_key')));
  }
  if (pathname === '/payslips.json') return new Reply(200, payslipsSignOn(engine, request));
  return FILES.get(pathname) ?? NOT_FOUND;
}

/** Starts a plugin server on a free port. It serves an app that tries out the iframe messages. */
export async function startPluginServer(getEngine: () => Engine) {
  const server = createHTTPServer(async (request, response) => {
    if (!handleCORS(request, response)) sendReply(response, replyTo(getEngine(), request));
  });
  const url = await listen(server, 0);
  // Cookies ignore ports, so only another hostname keeps the session cookies away.
  return { url: url.replace('127.0.0.1', 'localhost'), close: () => stop(server) };
}
