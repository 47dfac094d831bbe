// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import { createPlatform, type Platform } from '../server';

let platform: Platform;
beforeAll(async () => {
  platform = await createPlatform({ control: true });
});
afterAll(() => platform.close());

async function bytesOf(address: string, headers: Record<string, string> = {}) {
  const response = await fetch(platform.url + address, { headers });
  return { response, bytes: Buffer.from(await response.arrayBuffer()) };
}

test('pictures come in the size asked for, films in parts', async () => {
  const { bytes } = await bytesOf('/files/pictures/tea-rows-panorama-3_64c48.png');
  expect([bytes.readUInt32BE(16), bytes.readUInt32BE(20)]).toEqual([64, 48]);

  const film = '/files/films/blowing.mp4';
  const whole = (await bytesOf(film)).bytes;
  const part = await bytesOf(film, { Range: 'bytes=100-' });
  expect(part.response.status).toBe(206);
  expect(part.bytes.equals(whole.subarray(100))).toBe(true);
  expect((await bytesOf(film, { Range: `bytes=${whole.length}-` })).response.status).toBe(416);
});

test('an archive holds all files of a post, for those who may see it', async () => {
  const keysOf = async (username: string) => {
    const body = JSON.stringify({ username, password: username });
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetch(`${platform.url}/login.json`, { method: 'POST', headers, body });
    const { session_key, shared_key } = (await answer.json()).auth_info;
    return { session_key, shared_key };
  };
  const keys = await keysOf('ada');
  const query = `{ getPostList(input: { type: "home", filters: { searchValue: "honey so far" } }) {
    postList { id content { attachments { id } } } } }`;
  const answer = await fetch(`${platform.url}/graphql`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-ostel-session-key': keys.session_key,
      'x-ostel-shared-key': keys.shared_key,
    },
    body: JSON.stringify({ query }),
  });
  const [post] = (await answer.json()).data.getPostList.postList;
  const archive = (query: Record<string, string>) =>
    bytesOf(`/zip/${post.id}/atoms.json?${new URLSearchParams(query)}`);

  const { bytes } = await archive(keys);
  const ending = bytes.lastIndexOf('PK\x05\x06', undefined, 'latin1');
  expect(bytes.readUInt16LE(ending + 10)).toBe(post.content.attachments.length);
  expect(bytes.includes('"Dmitri","9"')).toBe(true);
  expect((await archive({})).response.status).toBe(401);
  expect((await archive(await keysOf('ana'))).response.status).toBe(404);
});
