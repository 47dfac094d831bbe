// @vitest-environment node
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest';
import { seedDemo } from '../demo';
import { createPlatform, type Platform } from '../server';

let platform: Platform;
beforeAll(async () => {
  platform = await createPlatform({ control: true });
});
afterAll(() => platform.close());

async function bytesOf(path: string, headers: Record<string, string> = {}) {
  const response = await fetch(platform.url + path, { headers });
  return { response, bytes: Buffer.from(await response.arrayBuffer()) };
}

test('serves images at the requested size and videos in byte ranges', async () => {
  const { bytes } = await bytesOf('/files/pictures/tea-rows-panorama-3_64c48.png');
  expect([bytes.readUInt32BE(16), bytes.readUInt32BE(20)]).toEqual([64, 48]);

  const video = '/files/films/blowing.mp4';
  const whole = (await bytesOf(video)).bytes;
  const part = await bytesOf(video, { Range: 'bytes=100-' });
  expect(part.response.status).toBe(206);
  expect(part.bytes.equals(whole.subarray(100))).toBe(true);
  expect((await bytesOf(video, { Range: `bytes=${whole.length}-` })).response.status).toBe(416);
});

async function keysOf(username: string) {
  const body = JSON.stringify({ username, password: username });
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetch(`${platform.url}/login.json`, { method: 'POST', headers, body });
  const { session_key, shared_key } = (await response.json()).auth_info;
  return { session_key, shared_key };
}

type Keys = Awaited<ReturnType<typeof keysOf>>;

async function request(keys: Keys, query: string) {
  const response = await fetch(`${platform.url}/graphql`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-ostel-session-key': keys.session_key,
      'x-ostel-shared-key': keys.shared_key,
    },
    body: JSON.stringify({ query }),
  });
  return (await response.json()).data;
}

async function findPost(keys: Keys, search: string) {
  const query = `{ getPostList(input: { type: "home", filters: { searchValue: "${search}" } }) {
    postList { id content { form attachments { id } } } } }`;
  return (await request(keys, query)).getPostList.postList[0];
}

test('the ZIP contains all files of a post and requires access to the post', async () => {
  const keys = await keysOf('ada');
  const post = await findPost(keys, 'honey so far');
  const archive = (query: Record<string, string>) =>
    bytesOf(`/zip/${post.id}/atoms.json?${new URLSearchParams(query)}`);

  const { bytes } = await archive(keys);
  const ending = bytes.lastIndexOf('PK\x05\x06', undefined, 'latin1');
  expect(bytes.readUInt16LE(ending + 10)).toBe(post.content.attachments.length);
  expect(bytes.includes('"Dmitri","9"')).toBe(true);
  expect((await archive({})).response.status).toBe(401);
  expect((await archive(await keysOf('ana'))).response.status).toBe(404);
});

test('the report lists who watched a video and requires access to the video', async () => {
  const jun = await keysOf('jun');
  const { content } = await findPost(jun, 'teapot being born');
  const [{ id }] = JSON.parse(content.form).video.value;
  await request(
    jun,
    `mutation { trackUserVideoViewTime(input: { atomId: ${id}, secondsWatched: 2 }) }`,
  );
  const report = (keys?: Keys) =>
    bytesOf(`/csv_of_analytics/0/videos/${id}`, {
      Cookie: `session_key=${keys?.session_key}; shared_key=${keys?.shared_key}`,
    });

  expect(String((await report(jun)).bytes)).toContain('"Jun Hoshino"');
  expect((await report()).response.status).toBe(401);
  expect((await report(await keysOf('ana'))).response.status).toBe(404);
});

test('uploads get URLs that cannot be guessed', async () => {
  const { session_key, shared_key } = await keysOf('jun');
  const body = new FormData();
  body.set('atom', new Blob(['notes']), 'Notes.TXT');
  const headers = { 'x-ostel-session-key': session_key, 'x-ostel-shared-key': shared_key };
  const response = await fetch(`${platform.url}/atoms.json`, { method: 'POST', headers, body });
  const { url } = await response.json();
  expect(url).toMatch(/\/[\da-f-]{36}\.txt$/);
  expect(await (await fetch(url)).text()).toBe('notes');
});

test('without a session, the player page serves only the videos of public rooms', async () => {
  let id = 0;
  const own = await createPlatform({
    seed(store) {
      seedDemo(store);
      id = store.attachments.find(({ type }) => type === 'video/mp4')?.id ?? 0;
      for (const room of store.rooms.all()) room.isPrivate = true;
    },
  });
  onTestFinished(own.close);
  expect((await fetch(`${own.url}/views?share_video=${id}`)).status).toBe(404);
  expect((await fetch(`${platform.url}/views?share_video=${id}`)).status).toBe(200);
});
