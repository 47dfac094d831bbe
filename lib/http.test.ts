// @vitest-environment jsdom
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { createHttpClient, HttpError } from './http';

interface Heard {
  method?: string;
  url?: string;
  body: string;
  headers: IncomingHttpHeaders;
}

/** Says what it heard, with the status that the path names. */
const server = createServer(async (request, response) => {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'qv, content-type');
  response.setHeader('Access-Control-Allow-Methods', 'DELETE');
  let body = '';
  for await (const chunk of request) body += chunk;
  const { method, url, headers } = request;
  response.statusCode = method === 'OPTIONS' ? 200 : Number(url?.slice(1, 4));
  response.end(JSON.stringify({ method, url, headers, body }));
});
let base = '';

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

test('a request carries its headers, its query as written and a JSON body, also to delete', async () => {
  const client = createHttpClient({ qv: '4' }, base);
  const heard = await client.delete<Heard>('/200', { a: 1 }, { params: { name: 'a b&c', n: 1 } });
  expect(heard).toMatchObject({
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
  const heard = await createHttpClient({}, base).post<Heard>('/200', form, { onUploadProgress });
  expect(heard.body).toContain('name="atom"; filename="a.txt"');
  expect(onUploadProgress).toHaveBeenCalledWith({
    loaded: expect.any(Number),
    total: expect.any(Number),
  });
});

test('a refusal and a dead server both reject, with a text fit to be shown', async () => {
  const refused = createHttpClient({}, base).get('/404');
  await expect(refused).rejects.toThrow('Request failed with status code 404');
  await expect(refused).rejects.toMatchObject({ status: 404, data: { method: 'GET' } });
  const unheard = createHttpClient({}, 'http://127.0.0.1:1').get('/200');
  await expect(unheard).rejects.toEqual(new HttpError('Network Error', 0));
});
