import type { IncomingMessage, ServerResponse } from 'node:http';
import { fontFile, fontSheet } from './font';
import type { Pages } from './static';

const DAY = 'public, max-age=86400';

/**
 * Serves one of the client's pages or files, including the bridge script and the font, which
 * index.html loads from its own origin. Returns false if there is none for this request.
 */
export async function servePage(
  pages: Pages,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  // Another site could lay the signed-in app under a member's clicks.
  response.setHeader('Content-Security-Policy', "frame-ancestors 'self'");
  const [path = '/'] = (request.url ?? '/').split('?');
  const file = await pageFile(path);
  if (file) {
    send(response, ...file);
    return true;
  }
  return new Promise((resolve) => {
    response.on('close', () => resolve(true));
    pages(request, response, () => resolve(false));
  });
}

async function pageFile(path: string): Promise<[body: string | Buffer, type: string] | undefined> {
  // The phone app provides the real script; a browser has no device bridge.
  if (path === '/bridge.js') return ['', 'text/javascript'];
  if (path === '/css2') return [await fontSheet(), 'text/css; charset=utf-8'];
  const font = await fontFile(path);
  return font && [font, path.endsWith('2') ? 'font/woff2' : 'font/woff'];
}

function send(response: ServerResponse, body: string | Buffer, type: string): void {
  response.writeHead(200, { 'Content-Type': type, 'Cache-Control': DAY });
  response.end(body);
}
