import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer, type RequestListener } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { listen, stop } from './listen';
import { staticPages } from './pages/static';
import { serveForRealServer } from './realServer';
import { createPlatform } from './server';
import type { Store } from './store';

// An uncaught error, which would end a real process, fails the test run.

let root: string;
let dist: string;
const servers: Record<string, { url: string; close(): Promise<void> }> = {};
const proxyTo = (target: string) =>
  serveForRealServer({ port: 0, target, pages: staticPages(dist) });

beforeAll(async () => {
  root = await mkdtemp(join(tmpdir(), 'pages-'));
  dist = join(root, 'dist');
  await mkdir(join(dist, 'assets'), { recursive: true });
  await writeFile(join(root, 'secret.txt'), 'top secret');
  await writeFile(join(dist, 'index.html'), 'the client');
  await writeFile(join(dist, 'assets/app.js'), 'run();'.repeat(1000));
  servers.embedded = await createPlatform({ dist });
  servers.proxy = await proxyTo(servers.embedded.url);
});
afterAll(async () => {
  await Promise.all(Object.values(servers).map((server) => server.close()));
  await rm(root, { recursive: true });
});

/** Sends a request that `fetch` would normalise or reject, and returns the raw response. */
async function raw(url: string, line: string, headers: string[] = [], body = '') {
  const socket = connect(Number(new URL(url).port), '127.0.0.1');
  let response = '';
  socket.on('data', (chunk) => {
    response += chunk;
  });
  socket.on('error', () => {});
  const head = [`${line} HTTP/1.1`, 'Host: test', 'Connection: close', ...headers];
  socket.write([...head, '', body].join('\r\n'));
  await new Promise((resolve) => socket.on('close', resolve));
  return response;
}

async function serverThat(respond: RequestListener) {
  const server = createServer(respond);
  onTestFinished(() => stop(server));
  return { server, url: await listen(server, 0) };
}

const UPGRADE = ['Connection: Upgrade', 'Upgrade: websocket'];
const FORM = 'Content-Type: multipart/form-data; boundary=b';
const CUT_FILE = '--b\r\nContent-Disposition: form-data; name="atom"; filename="a"\r\n\r\nabc';

describe.each(['embedded', 'proxy'])('the %s server', (mode) => {
  const base = () => servers[mode]?.url ?? '';

  test.each(['*/../../secret.txt', '/../secret.txt', '/%2e%2e/secret.txt', '/..%2fsecret.txt'])(
    'serves nothing outside its folder for %s',
    async (path) => expect(await raw(base(), `GET ${path}`)).toMatch(/^HTTP\/1.1 40[04]/),
  );

  test('compresses files and JSON, and forbids sniffing', async () => {
    for (const path of ['/assets/app.js', '/app_settings.json']) {
      const response = await fetch(base() + path, { headers: { 'Accept-Encoding': 'gzip' } });
      expect(response.headers.get('content-encoding'), path).toBe('gzip');
      expect(response.headers.get('x-content-type-options'), path).toBe('nosniff');
      await response.text();
    }
  });

  test('falls back to the client for a route, but not for a missing asset', async () => {
    const page = await fetch(`${base()}/rooms/1`);
    expect(await page.text()).toBe('the client');
    expect(page.headers.get('content-security-policy')).toBe("frame-ancestors 'self'");
    expect((await fetch(`${base()}/assets/gone.js`)).status).toBe(404);
  });

  test.each<[string, RegExp, string[]?, string?]>([
    ['POST //', /^HTTP\/1.1 404/],
    ['GET http://[', /^HTTP\/1.1 400/],
    ['GET /%zz%00.js', /^HTTP\/1.1 404/],
    ['GET /assets/app.js', /^HTTP\/1.1 200/, ['Range: bytes=5-2']],
    ['GET /elsewhere', /^$/, UPGRADE],
    ['GET /graphql', /^(HTTP\/1.1 400|$)/, UPGRADE],
    ['POST /atoms.json', /^HTTP\/1.1 400/, ['Content-Type: multipart/form-data']],
    ['POST /atoms.json', /^HTTP\/1.1 400/, [FORM, `Content-Length: ${CUT_FILE.length}`], CUT_FILE],
  ])('survives a malformed %s', async (line, expected, headers, body) => {
    expect(await raw(base(), line, headers, body)).toMatch(expected);
  });

  test('survives a client that hangs up in the middle of a body', async () => {
    for (const path of ['/graphql', '/atoms.json']) {
      const socket = connect(Number(new URL(base()).port), '127.0.0.1');
      const head = [`POST ${path} HTTP/1.1`, 'Host: test', FORM, 'Content-Length: 1000'];
      socket.end([...head, '', CUT_FILE].join('\r\n'));
      await once(socket.resume(), 'close');
    }
    expect((await fetch(`${base()}/app_settings.json`)).status).toBe(200);
  });

  test('survives a socket message whose id cannot be echoed', async () => {
    const socket = new WebSocket(`${base().replace('http', 'ws')}/graphql`, 'graphql-ws');
    await once(socket, 'open');
    socket.send(`{"id":${'['.repeat(50_000)}${']'.repeat(50_000)}}`);
    expect(String(await once(socket, 'message'))).toContain('Unknown message');
    socket.terminate();
  });
});

test('refuses an upload that is over the limit, or outgrows the memory budget', async () => {
  const url = servers.embedded?.url ?? '';
  const upload = (header: string, body: string) =>
    raw(url, 'POST /atoms.json', [FORM, header], body);
  expect(await upload('Content-Length: 2100000000', CUT_FILE)).toMatch(/^HTTP\/1.1 413/);

  const memory = vi.spyOn(process.memoryUsage, 'rss').mockReturnValueOnce(0).mockReturnValue(1e15);
  onTestFinished(() => memory.mockRestore());
  const chunk = `${CUT_FILE.length.toString(16)}\r\n${CUT_FILE}\r\n`;
  expect(await upload('Transfer-Encoding: chunked', chunk.repeat(2))).toMatch(/^HTTP\/1.1 413/);
});

test('keeps only the latest of what visitors report, and nothing long', async () => {
  const stores: Store[] = [];
  const platform = await createPlatform({ seed: (store) => void stores.push(store) });
  onTestFinished(platform.close);
  const report = async (error: string) => {
    const { status } = await fetch(`${platform.url}/failedSSOlogin/1/track.json`, {
      method: 'PUT',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ params: { error } }),
    });
    return status;
  };
  expect(await report('x'.repeat(200_000))).toBe(413);
  for (let count = 1; count <= 110; count++) expect(await report(`${count}`)).toBe(200);
  const kept = stores.flatMap(({ signInFailures }) => signInFailures);
  expect([kept.length, kept[0]]).toEqual([100, { error: '11' }]);
});

describe('the proxy', () => {
  async function proxyFor(respond: RequestListener) {
    const upstream = await serverThat(respond);
    const proxy = await proxyTo(upstream.url);
    onTestFinished(proxy.close);
    return { upstream: upstream.server, url: proxy.url };
  }

  test('forwards to the configured origin only', async () => {
    const other = await serverThat((_, response) => response.end('other host'));
    const { url } = await proxyFor((_, response) => response.end('configured host'));
    const { host } = new URL(other.url);
    expect(await raw(url, `POST //${host}/x.json`)).toContain('configured host');
    expect(await raw(url, `POST /\\${host}/x.json`)).toContain('configured host');
    expect(await raw(url, `POST http://${host}/x.json`)).toMatch(/^HTTP\/1.1 400/);
  });

  test('reports a server that is down or breaks off', async () => {
    const { url, upstream } = await proxyFor((_, response) =>
      response.write('{', () => response.destroy()),
    );
    expect((await fetch(`${url}/app_settings.json`)).status).toBe(502);
    await expect(fetch(`${url}/x.json`).then((response) => response.text())).rejects.toThrow();
    await stop(upstream);
    expect((await fetch(`${url}/x.json`)).status).toBe(502);
    expect(await raw(url, 'GET /graphql', UPGRADE)).toBe('');
  });

  test.each([
    ['an upload', 'POST /atoms.json', ['Content-Length: 100']],
    ['an upgrade', 'GET /graphql', UPGRADE],
  ])('cancels %s when the client resets its connection', async (_, line, headers) => {
    const { url, upstream } = await proxyFor(() => {});
    const socket = connect(Number(new URL(url).port), '127.0.0.1');
    const body = line.startsWith('POST') ? 'abc' : '';
    socket.write([`${line} HTTP/1.1`, 'Host: test', ...headers, '', body].join('\r\n'));
    const [, response] = await once(upstream, 'request');
    socket.resetAndDestroy();
    await once(response, 'close');
  });
});
