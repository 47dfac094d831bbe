/*
 * Tests the HTTP client over real connections to a local server that echoes requests. The path
 * selects the status, so `/404` fails and `/200` succeeds, while `/silence` sends headers and
 * never finishes. The server must be listening before a test builds its client, because `base`
 * holds the port only from then on.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createHttpClient, HttpError, TIMED_OUT, WRITE_TIME_LIMIT } from './http';

interface Echo {
  method?: string;
  url?: string;
  body: string;
  headers: IncomingHttpHeaders;
}

/** Echoes the request, with the status code given in the path. */
const server = createServer(async (request, response) => {
  // The page's origin differs from the server's, so the client can read answers only with these
  // headers. The `qv` header, JSON bodies and DELETE also need approval by a preflight.
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'qv, content-type');
  response.setHeader('Access-Control-Allow-Methods', 'DELETE');
  let body = '';
  for await (const chunk of request) body += chunk;
  const { method, url, headers } = request;
  // A preflight must succeed whatever the path; for other requests the three characters after the
  // slash count, so `/404` gives 404.
  response.statusCode = method === 'OPTIONS' ? 200 : Number(url?.slice(1, 4));
  // jsdom reports an upload's progress only once the headers arrive.
  if (url === '/silence') response.writeHead(200).flushHeaders();
  else response.end(JSON.stringify({ method, url, headers, body }));
});
let base = '';

beforeAll(async () => {
  // Port 0 lets the system pick a free one.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

test('sends headers, an encoded query and a JSON body, even with DELETE', async () => {
  const client = createHttpClient({ qv: '4' }, base);
  const echo = await client.delete<Echo>('/200', { a: 1 }, { params: { name: 'a b&c', n: 1 } });
  expect(echo).toMatchObject({
    method: 'DELETE',
    url: '/200?name=a%20b%26c&n=1',
    headers: { qv: '4', 'content-type': 'application/json' },
    body: '{"a":1}',
  });
});

test('an upload reports its progress', async () => {
  const form = new FormData();
  form.append('atom', new File(['content'], 'a.txt'));
  const onUploadProgress = vi.fn();
  const echo = await createHttpClient({}, base).post<Echo>('/200', form, { onUploadProgress });
  expect(echo.body).toContain('name="atom"; filename="a.txt"');
  expect(onUploadProgress).toHaveBeenCalledWith({
    loaded: expect.any(Number),
    total: expect.any(Number),
  });
});

test('an error status, a network failure and silence all reject with a displayable message', async () => {
  // Both assertions below examine this one promise, so a single request is made.
  const notFound = createHttpClient({}, base).get('/404');
  await expect(notFound).rejects.toThrow('Request failed with status code 404');
  await expect(notFound).rejects.toMatchObject({ status: 404, data: { method: 'GET' } });
  const unreachable = createHttpClient({}, 'http://127.0.0.1:1').get('/200');
  await expect(unreachable).rejects.toEqual(new HttpError('Network Error', 0));
  const silent = createHttpClient({}, base).get('/silence', { timeLimit: 200 });
  await expect(silent).rejects.toEqual(new HttpError(TIMED_OUT, 0));
});

test('an upload may wait until others are sent, but fails if nobody answers it', async () => {
  // Only the timeouts are faked, so the limits pass at once while the network works in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const onUploadProgress = vi.fn();
  const form = new FormData();
  const upload = createHttpClient({}, base).post('/silence', form, { onUploadProgress });
  // Attached before time moves on, so that the rejection has a handler when it comes.
  const failure = expect(upload).rejects.toEqual(new HttpError(TIMED_OUT, 0));
  // The first full limit passes before any progress is reported and must not end the upload. The
  // poll then waits for the one report, after which a second full limit brings the rejection.
  vi.advanceTimersByTime(WRITE_TIME_LIMIT);
  await expect.poll(() => onUploadProgress.mock.calls.length).toBe(1);
  vi.advanceTimersByTime(WRITE_TIME_LIMIT);
  await failure;
});
